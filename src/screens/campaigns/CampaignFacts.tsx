import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, colors, spacing } from '#/theme/tokens'

type Props = {
  facts: Record<string, string>
  /** Gives the first fact the room of several. */
  firstWeight?: number
}

/** What is known of a campaign, side by side: each a label over its value. */
export function CampaignFacts({ facts, firstWeight = 1 }: Props) {
  return (
    <AppView style={styles.row}>
      {Object.entries(facts).map(([label, value], index) => (
        <AppView key={label} style={[styles.fact, index === 0 && { flex: firstWeight }]}>
          <AppText style={styles.label}>{label}</AppText>
          <AppText boldOrLight="bold" numberOfLines={2} style={styles.value}>
            {value || '---'}
          </AppText>
        </AppView>
      ))}
    </AppView>
  )
}

const styles = StyleSheet.create({
  fact: { flex: 1, gap: spacing.xs },
  label: { color: COLORS.labelTextColor },
  row: { flexDirection: 'row', gap: spacing.normal },
  value: { color: colors.primaryBlue },
})
