import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, spacing, type } from '#/theme/tokens'
import { widthInWrappingRow } from '#/theme/widthInWrappingRow'

type Props = {
  facts: Record<string, string | number | null | undefined>
  /** Number of values per row. If omitted, all are in one row. */
  columns?: number
}

/** Shows values in columns, each below its label. */
export function LabelledValues({ facts, columns }: Props) {
  const width = widthInWrappingRow(1 / (columns ?? Object.keys(facts).length))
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
  // `marginRight` cancels the padding of the last column, so that the columns line up with form fields.
  facts: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -gap, rowGap: gap },
  label: { color: COLORS.labelTextColor },
  // Keeps the row's height if the value is empty.
  value: { minHeight: type.body.lineHeight },
})
