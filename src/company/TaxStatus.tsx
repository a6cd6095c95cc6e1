import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { colors, radii, spacing } from '#/theme/tokens'

type Props = { text: string; color?: string }

/** Where a company stands with the tax office. */
export function TaxStatus({ text, color = colors.leadStatus }: Props) {
  return (
    <AppText boldOrLight="bold" size="heading" style={[styles.badge, { backgroundColor: color }]}>
      {text}
    </AppText>
  )
}

const styles = StyleSheet.create({
  badge: {
    borderRadius: radii.card,
    color: colors.white,
    // Leaves the line of the title as high as it is without.
    marginVertical: -3,
    // A longer text takes two lines, not the title's place.
    maxWidth: '80%',
    overflow: 'hidden',
    paddingHorizontal: spacing.sm,
    paddingVertical: 3,
  },
})
