import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { colors, radii, spacing } from '#/theme/tokens'

type Props = { text: string; color?: string }

/** Badge with a company's status at the tax office. */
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
    // Keeps `paddingVertical` from making the title bar taller.
    marginVertical: -3,
    // Leaves space for the title beside a long status.
    maxWidth: '80%',
    overflow: 'hidden',
    paddingHorizontal: spacing.sm,
    paddingVertical: 3,
  },
})
