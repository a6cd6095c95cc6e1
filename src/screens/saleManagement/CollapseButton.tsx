import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { colors, radii } from '#/theme/tokens'

type Props = { name: string; isFolded: boolean; onPress: () => void }

/** Folds away what stands below a row of a table. */
export function FoldButton({ name, isFolded, onPress }: Props) {
  return (
    <AppTouchableOpacity
      accessibilityLabel={`${isFolded ? 'Mở rộng' : 'Thu gọn'} ${name}`}
      aria-expanded={!isFolded}
      onPress={onPress}
      style={SharedFormStyles.button}
    >
      <AppView style={styles.mark}>
        <AppMaterialIcon name={isFolded ? 'chevron-right' : 'chevron-down'} />
      </AppView>
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    backgroundColor: colors.clearBlue,
    borderRadius: radii.badge,
    height: 30,
    justifyContent: 'center',
    width: 30,
  },
})
