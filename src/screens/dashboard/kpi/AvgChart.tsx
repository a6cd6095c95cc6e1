/*
 * Shows the average KPI score as a bar with a percentage. useKpiChart loads the answer into the
 * store when the filter publishes a request, and the component draws what the store holds.
 * ChartBody receives the loading state, the error and the retry function from the same hook.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { ChartBody } from '../ChartBody'
import { dashboardApi } from '../dashboardApi'
import { setDataKPIAvg } from '../dashboardSlice'
import { useKpiChart } from './useKpiChart'

/** Year-to-date average of the KPI score. Not shown in the daily view. */
export function AvgChart() {
  const { chartKPIAvg: average, kpiPeriod } = useAppSelector(state => state.dashboardState)
  // The hook runs in the daily view too, since React hooks can't be called conditionally. The
  // average is then still requested, but not drawn.
  const status = useKpiChart({
    topic: 'GET_DATA_AVG_CHART',
    load: dashboardApi.fetchKPIAvgChart,
    store: setDataKPIAvg,
  })
  // Outside the monthly view isNodata is false and there are no children, so the body stays empty
  // without being marked as having no data.
  const isMonthly = kpiPeriod === 'monthly'
  return (
    <ChartBody {...status} height={64} isNodata={isMonthly && average.isEmpty}>
      {isMonthly && !average.isEmpty && (
        <>
          <AppView style={styles.row}>
            <AppView style={styles.bar} />
            <AppText boldOrLight="bold">{average.avgPointEntrust} %</AppText>
          </AppView>
          <AppText style={styles.caption}>KPI bình quân từ đầu năm</AppText>
        </>
      )}
    </ChartBody>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.darkGreen, borderRadius: radii.round, height: 16, width: '70%' },
  caption: { color: '#AEAFB4', marginTop: spacing.sm },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
})
