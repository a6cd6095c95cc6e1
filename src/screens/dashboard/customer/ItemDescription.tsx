/*
 * Renders a single row from a finished chart point and keeps no state.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { radii, spacing } from '#/theme/tokens'
import { parseNumberToString } from '#/utils/numbers'
import type { ChartPoint } from './pieMappings'

/** Legend entry of a pie chart: colour, name and number of customers. */
export function ItemDescription({ item: { label, value, color } }: { item: ChartPoint }) {
  return (
    <AppView style={styles.row}>
      <AppView style={[styles.dot, { backgroundColor: color }]} />
      <AppText style={styles.label}>{label}</AppText>
      <AppText boldOrLight="bold">{parseNumberToString(value, 10)} kh</AppText>
    </AppView>
  )
}

/**
 * `flex: 1` gives the label all the free width, which pushes the count to the right edge.
 * `minHeight` still lets a row grow when a long label wraps.
 */
const styles = StyleSheet.create({
  dot: { borderRadius: radii.round, height: 10, width: 10 },
  label: { flex: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, minHeight: 28 },
})
