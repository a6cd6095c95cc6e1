import { StyleSheet } from 'react-native'
import { AppMaterialIcon, type MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { colors, radii } from '#/theme/tokens'

/** The small square with an arrow, in a line that folds something away. */
export function FoldMark({ icon }: { icon: MaterialIconName }) {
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
