import { AppStackBarChart } from '#/components/charts/AppStackBarChart'
import { useAppSelector } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { ChartCard } from '../ChartCard'
import { ChartLegend } from '../ChartLegend'
import { sumCounts } from './sumCounts'

const title = 'Phễu khách hàng Qelto'

/**
 * Labels of the chart's rows, from bottom to top: the stacked bar (`segments`), then the simple bars
 * (`bars`).
 */
const labels = ['KH active QELTO', 'KH Active ĐK QELTO', 'KH Active', 'KH 360']
const bars = ['nbrCstActiveQeltoF', 'nbrCstStActive', 'totalNbrCst'] as const
const segments = [
  { count: 'nbrCstActiveQelto30D', color: '#58CF8D', text: 'KH có GD QELTO trong 30 ngày' },
  { count: 'nbrCstActiveQelto60D', color: '#FF808B', text: 'KH có GD QELTO từ 31-60 ngày' },
  { count: 'nbrCstActiveQelto90D', color: '#FFA95A', text: 'KH có GD QELTO từ 61-90 ngày' },
] as const

export function ChartCustomerQelto() {
  const { loading, dataCustomerSME } = useAppSelector(state => state.dashboardState)
  return (
    <ChartCard
      headerHeight={140}
      height={340}
      isNodata={dataCustomerSME.length === 0}
      loading={loading}
      title={title}
    >
      <AppStackBarChart
        accessibilityLabel={title}
        colors1={segments.map(({ color }) => color)}
        colors2={[colors.primaryBlue]}
        labels={labels}
        values1={[{ x: 0, y: segments.map(({ count }) => sumCounts(dataCustomerSME, count)) }]}
        values2={bars.map((count, index) => ({ x: index + 1, y: sumCounts(dataCustomerSME, count) }))}
      />
      <ChartLegend entries={segments} mark="area" />
    </ChartCard>
  )
}
