import { StyleSheet } from 'react-native'
import { colors, radii, sizes, spacing } from '#/theme/tokens'

const square = {
  alignItems: 'center',
  height: sizes.touch,
  justifyContent: 'center',
  width: sizes.touch,
} as const

/** The styles that the forms and lists of many screens share. */
export const SharedFormStyles = StyleSheet.create({
  /** A screen of cards, one below the other. */
  container: { backgroundColor: colors.clearBlue, flex: 1, gap: spacing.normal, padding: spacing.normal },
  /** Around an icon, as large as a finger needs it. */
  button: square,
  actionButton: { ...square, borderRadius: radii.control },
})
