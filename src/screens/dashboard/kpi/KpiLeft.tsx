/*
 * Stacks the three charts of the total KPI score in a scrolling card. Each chart subscribes to its
 * own topic and loads its own data, so this panel passes nothing down.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CardTitle } from '#/components/cards/CardTitle'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { colors, radii, spacing } from '#/theme/tokens'
import { AvgChart } from './AvgChart'
import { Summary4MonthChart } from './Summary4MonthChart'
import { SummaryChart } from './SummaryChart'

export function KpiLeft() {
  return (
    <AppView style={styles.panel}>
      <CardTitle title="Tổng điểm" />
      <AppScrollView contentContainerStyle={styles.charts}>
        <SummaryChart />
        <Summary4MonthChart />
        <AvgChart />
      </AppScrollView>
    </AppView>
  )
}

/**
 * With flex 1 here and 3 in KpiRight, this panel gets a quarter of the shared width.
 */
const styles = StyleSheet.create({
  charts: { gap: spacing.normal, padding: spacing.normal },
  panel: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 },
})
