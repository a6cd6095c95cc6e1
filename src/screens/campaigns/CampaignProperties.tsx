import { StyleSheet, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, colors, spacing } from '#/theme/tokens'

type Props = {
  properties: Record<string, string>
  /** How many columns each property takes up, in the same order as `properties`. The default is 1. */
  spans?: number[]
}

/** Row of a campaign's properties, each with its label above its value. */
export function CampaignProperties({ properties, spans = [] }: Props) {
  return (
    <AppView style={styles.row}>
      {Object.entries(properties).map(([label, value], index) => (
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

/** Returns the style of a cell that is as wide as `span` columns and the gaps between them. */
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
