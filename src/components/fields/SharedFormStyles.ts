import { StyleSheet } from 'react-native'
import { colors, radii, sizes, spacing } from '#/theme/tokens'

const square = {
  alignItems: 'center',
  height: sizes.touch,
  justifyContent: 'center',
  width: sizes.touch,
} as const

export const SharedFormStyles = StyleSheet.create({
  /** Background and spacing of a screen. */
  container: { backgroundColor: colors.clearBlue, flex: 1, gap: spacing.normal, padding: spacing.normal },
  /** Square around an icon, large enough to tap. */
  button: square,
  actionButton: { ...square, borderRadius: radii.control },
})
