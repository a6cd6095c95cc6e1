/*
 * Draws the total KPI score on a gauge with coloured ranking bands, and prints the standard and
 * assigned totals below it. useKpiChart fills the store, and the converter has already turned the
 * upper limits of the bands into fractions of the scale.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppEChartPro } from '#/components/charts/AppEChartPro'
import { useAppSelector } from '#/store/hooks'
import { COLORS } from '#/theme/tokens'
import { ChartBody } from '../ChartBody'
import { dashboardApi } from '../dashboardApi'
import { setDataChartKPISummary } from '../dashboardSlice'
import { HIGHEST_SCORE } from './kpiConverters'
import { useKpiChart } from './useKpiChart'

/** Gauge with the RM's total KPI score. */
export function SummaryChart() {
  // The two totals exist only when isEmpty is false, so it must be checked before they are read.
  // The bands were divided by HIGHEST_SCORE, which is also the gauge's max: a limit of 150 becomes
  // 150 / 200 = 0.75, exactly where a score of 150 points.
  const chart = useAppSelector(state => state.dashboardState.chartKPISummary)
  const status = useKpiChart({
    topic: 'GET_DATA_SUMMARY_CHART',
    load: dashboardApi.fetchKPISummaryChart,
    store: setDataChartKPISummary,
  })
  // The chart fails without any colour.
  const hasColors = chart.dataChart.some(([, color]) => color)
  return (
    <ChartBody {...status} height={200} isNodata={chart.isEmpty}>
      {!chart.isEmpty && (
        <>
          <AppEChartPro
            accessibilityLabel="Tổng điểm"
            height={200}
            option={{
              series: {
                axisLine: {
                  lineStyle: { color: hasColors ? chart.dataChart : [[1, COLORS.labelTextColor]] },
                },
                data: [chart.sumPointEntrust],
                max: HIGHEST_SCORE,
                type: 'gauge',
              },
            }}
          />
          <AppText boldOrLight="bold" style={styles.sum}>
            Tổng điểm tiêu chuẩn: {chart.sumPointStand}%
          </AppText>
          <AppText boldOrLight="bold" style={styles.sum}>
            Tổng điểm phân giao: {chart.sumPointEntrust}%
          </AppText>
        </>
      )}
    </ChartBody>
  )
}

const styles = StyleSheet.create({ sum: { textAlign: 'center' } })
