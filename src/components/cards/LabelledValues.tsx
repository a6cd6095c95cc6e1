import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, spacing, type } from '#/theme/tokens'
import { shareOfRow } from '#/theme/widthInWrappingRow'

type Props = {
  facts: Record<string, string | number | null | undefined>
  /** How many stand side by side; without it all of them. */
  columns?: number
}

/** What is known: each a label over its value. */
export function Facts({ facts, columns }: Props) {
  const width = shareOfRow(1 / (columns ?? Object.keys(facts).length))
  return (
    <AppView style={styles.facts}>
      {Object.entries(facts).map(([label, value]) => (
        <AppView key={label} style={[styles.fact, { width }]}>
          <AppText style={styles.label}>{label}</AppText>
          <AppText boldOrLight="bold" selectable style={styles.value}>
            {value}
          </AppText>
        </AppView>
      ))}
    </AppView>
  )
}

const gap = spacing.normal

const styles = StyleSheet.create({
  fact: { gap: spacing.xs, paddingRight: gap },
  // The gap behind the last one of a line lies outside, so that these columns are those of a form.
  facts: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -gap, rowGap: gap },
  label: { color: COLORS.labelTextColor },
  // An empty one keeps its line.
  value: { minHeight: type.body.lineHeight },
})
