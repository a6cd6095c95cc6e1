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
    // Without this, `paddingVertical` would make the card's title bar higher if the text has two lines.
    marginVertical: -3,
    // Long texts wrap, so that some space is left for the title.
    maxWidth: '80%',
    overflow: 'hidden',
    paddingHorizontal: spacing.sm,
    paddingVertical: 3,
  },
})
