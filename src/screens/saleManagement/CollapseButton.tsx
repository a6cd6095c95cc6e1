import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { colors, radii } from '#/theme/tokens'

type Props = { name: string; isCollapsed: boolean; onPress: () => void }

/** Button in a table row that expands or collapses the rows below it. */
export function CollapseButton({ name, isCollapsed, onPress }: Props) {
  return (
    <AppTouchableOpacity
      accessibilityLabel={`${isCollapsed ? 'Mở rộng' : 'Thu gọn'} ${name}`}
      aria-expanded={!isCollapsed}
      onPress={onPress}
      style={SharedFormStyles.button}
    >
      <AppView style={styles.mark}>
        <AppMaterialIcon name={isCollapsed ? 'chevron-right' : 'chevron-down'} />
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
