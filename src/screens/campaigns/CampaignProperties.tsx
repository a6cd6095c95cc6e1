import { StyleSheet, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, colors, spacing } from '#/theme/tokens'

type Props = {
  facts: Record<string, string>
  /** How many columns each fact takes, 1 unless given. */
  spans?: number[]
}

/** What is known of a campaign, side by side: each a label over its value. */
export function CampaignFacts({ facts, spans = [] }: Props) {
  return (
    <AppView style={styles.row}>
      {Object.entries(facts).map(([label, value], index) => (
        <AppView key={label} style={[styles.fact, columns(spans[index])]}>
          <AppText style={styles.label}>{label}</AppText>
          <AppText boldOrLight="bold" numberOfLines={2} style={styles.value}>
            {value || '---'}
          </AppText>
        </AppView>
      ))}
    </AppView>
  )
}

/** The gaps between its columns belong to the fact as well. */
const columns = (span = 1): ViewStyle => ({
  flexBasis: (span - 1) * spacing.normal,
  flexGrow: span,
  flexShrink: 1,
})

const styles = StyleSheet.create({
  fact: { gap: spacing.xs },
  label: { color: COLORS.labelTextColor },
  row: { flexDirection: 'row', gap: spacing.normal },
  value: { color: colors.primaryBlue },
})
