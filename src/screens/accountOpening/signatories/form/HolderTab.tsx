import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { colors, radii, sizes, spacing } from '#/theme/tokens'

type Props = {
  label: string
  isShown: boolean
  onPress: () => void
  /** If true, leaves space for a checkbox before the label. */
  hasBox: boolean
}

/** Tab button that opens the fields of one signatory. */
export function HolderTab({ label, isShown, onPress, hasBox }: Props) {
  return (
    <AppView style={[styles.tab, isShown && styles.shown]}>
      {hasBox && <AppView style={styles.box} />}
      <AppTouchableOpacity aria-selected={isShown} onPress={onPress} role="tab" style={styles.face}>
        <AppText boldOrLight="bold" numberOfLines={2} style={[styles.label, isShown && styles.shownLabel]}>
          {label}
        </AppText>
      </AppTouchableOpacity>
    </AppView>
  )
}

const styles = StyleSheet.create({
  box: { width: sizes.touch },
  face: { borderRadius: radii.control, flex: 1, justifyContent: 'center', minHeight: sizes.touch },
  label: { color: colors.primary, textAlign: 'center' },
  shown: { backgroundColor: colors.primary },
  shownLabel: { color: colors.white },
  tab: {
    backgroundColor: colors.white,
    borderRadius: radii.control,
    flex: 1,
    flexDirection: 'row',
    paddingHorizontal: spacing.sm,
  },
})
