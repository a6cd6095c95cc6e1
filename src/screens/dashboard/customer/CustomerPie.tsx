/*
 * Turns the customer rows in the store into one pie chart with a legend below it. Each category
 * becomes a point with a label, a total and a colour, and the same points and server items feed
 * both the pie and the legend.
 */
import { AppPieChart } from '#/components/charts/AppPieChart'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppSelector } from '#/store/hooks'
import { ChartCard } from '../ChartCard'
import { ItemDescription } from './ItemDescription'
import { mappingDataChart, mappingWithComonData } from './pieMappings'
import type { piesOf } from './pies'
import { sumCounts } from './sumCounts'

/** Pie chart of customers by category. The server can provide names and colours for the categories. */
export function CustomerPie({ title, common, categories }: ReturnType<typeof piesOf>[number]) {
  const { loading, dataCustomerSME } = useAppSelector(state => state.dashboardState)
  const items = useCommon().listCommonByCode(common)
  const points = categories.map(([label, count, color]) => ({
    label,
    value: sumCounts(dataCustomerSME, count),
    color,
  }))
  // Legend entries use their final label as React key, so two categories must not end up with the
  // same name.
  return (
    <ChartCard height={312} isNodata={dataCustomerSME.length === 0} loading={loading} title={title}>
      <AppPieChart {...mappingDataChart(points, items)} accessibilityLabel={title} />
      {mappingWithComonData(points, items).map(item => (
        <ItemDescription item={item} key={item.label} />
      ))}
    </ChartCard>
  )
}
