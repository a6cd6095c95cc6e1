/*
 * Centres the icon chosen by the caller in a white square of 30 by 30; it neither tracks the
 * collapsed state nor handles presses, so the caller must swap the arrow.
 */
import { StyleSheet } from 'react-native'
import { AppMaterialIcon, type MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { colors, radii } from '#/theme/tokens'

/** Small square with an arrow, shown in the header of collapsible content. */
export function CollapseIcon({ icon }: { icon: MaterialIconName }) {
  return (
    <AppView style={styles.mark}>
      <AppMaterialIcon name={icon} />
    </AppView>
  )
}

const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.badge,
    height: 30,
    justifyContent: 'center',
    width: 30,
  },
})
