/*
 * Draws the recent total KPI scores as a line with a shaded area. useKpiChart stores the converted
 * answer, and the chart reads its labels and points from there.
 */
import { AppEChartPro } from '#/components/charts/AppEChartPro'
import { useAppSelector } from '#/store/hooks'
import { ChartBody } from '../ChartBody'
import { dashboardApi } from '../dashboardApi'
import { setDataChartKPISummary4Month } from '../dashboardSlice'
import { useKpiChart } from './useKpiChart'

/** Line chart of the total KPI score for the selected month or day and the previous three months or days. */
export function Summary4MonthChart() {
  // The label and value lists come from the same points, so equal indexes belong together. Each
  // value brings its own label text: a score of 87 is labelled "87%".
  const { isEmpty, dataChart } = useAppSelector(state => state.dashboardState.chartKPISummary4Month)
  const status = useKpiChart({
    topic: 'GET_DATA_SUMMARY_4MONTH_CHART',
    load: dashboardApi.fetchKPISummary4MonthChart,
    store: setDataChartKPISummary4Month,
  })
  return (
    <ChartBody {...status} height={200} isNodata={isEmpty}>
      <AppEChartPro
        accessibilityLabel="Điểm từng kỳ"
        height={200}
        option={{
          grid: { top: 30 },
          series: {
            areaStyle: { color: '#D5FDE7', opacity: 0.5 },
            color: '#002EDB',
            data: dataChart.value,
            label: { position: 'top', show: true },
            type: 'line',
          },
          xAxis: { data: dataChart.label, type: 'category' },
          yAxis: { type: 'value' },
        }}
      />
    </ChartBody>
  )
}
