import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { colors, radii, sizes, spacing } from '#/theme/tokens'

type Props = {
  label: string
  isShown: boolean
  onPress: () => void
  /** Whether the holder is to be stored; the tab then has a box to tick. */
  isChosen?: boolean
  onToggle?: () => void
}

/** Leads to the fields of one holder. */
export function HolderTab({ label, isShown, onPress, isChosen, onToggle }: Props) {
  const color = isShown ? colors.white : colors.primary
  return (
    <AppView style={[styles.tab, isShown && styles.shown]}>
      {onToggle && (
        <AppCheckBox
          accessibilityLabel={label}
          color={color}
          onPress={onToggle}
          status={isChosen ? 'checked' : 'unchecked'}
          uncheckedColor={color}
        />
      )}
      <AppTouchableOpacity aria-selected={isShown} onPress={onPress} role="tab" style={styles.face}>
        <AppText boldOrLight="bold" numberOfLines={2} style={[styles.label, { color }]}>
          {label}
        </AppText>
      </AppTouchableOpacity>
    </AppView>
  )
}

const styles = StyleSheet.create({
  face: { borderRadius: radii.control, flex: 1, justifyContent: 'center', minHeight: sizes.touch },
  label: { textAlign: 'center' },
  shown: { backgroundColor: colors.primary },
  tab: {
    backgroundColor: colors.white,
    borderRadius: radii.control,
    flex: 1,
    flexDirection: 'row',
    paddingHorizontal: spacing.sm,
  },
})
