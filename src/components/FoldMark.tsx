import { StyleSheet } from 'react-native'
import { colors, radii } from '#/theme/tokens'
import { AppMaterialIcon, type MaterialIconName } from './AppMaterialIcon'
import { AppView } from './AppView'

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
