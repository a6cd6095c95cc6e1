/*
 * Renders a card with the chart of one income type. The rows of all types are in the store, and
 * each card picks the one whose `REVENUE_TYPE` matches. `incomeChart` turns this row into a chart
 * option; without an option the card shows that there is no data. A retry isn't limited to the
 * type of this card, because the request doesn't name one.
 */
import { useState } from 'react'
import { AppEChartPro } from '#/components/charts/AppEChartPro'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { ChartCard } from '../ChartCard'
import { ChartLegend } from '../ChartLegend'
import { ChartTypePicker } from '../ChartTypePicker'
import { toChoices } from '../filterChoices'
import { INCOME_COLOR, incomeChart } from './incomeChart'
import { getDataChartIncomeDashboard } from './incomeDashboardSlice'

/** Maps the server's income types to the translation keys of their titles. */
const titles = {
  DTTTRR: 'DTTTRR',
  DTTSRR: 'DTTSRR',
  'DTTTRR-TBT': 'DTTTRR_TBT',
  'TDV-KDNT': 'TDV_KDNT',
}

/** Maps the options of the income type picker to their translation keys. */
const parts = { 'TDV-KDNT': 'all_type', TBL: 'TBL', TTTQT: 'TTQT', TKDNT: 'KDNT', KHAC: 'KHAC' }

/** Line chart of one income type in the last five periods. */
export function IncomeChartComponent({ chartType }: { chartType: keyof typeof titles }) {
  const dispatch = useAppDispatch()
  const { revenueDashboard, filter } = useAppSelector(state => state.incomeDashboardSlice)
  // Only the card for 'TDV-KDNT' has a picker, so the other cards keep their initial type.
  // Choosing 'TBL' there shows the row with that type, while the title still follows `chartType`.
  // The first option is 'TDV-KDNT' itself, which leads back to the total.
  const [shown, setShown] = useState<string>(chartType)
  const title = translate(titles[chartType])
  const option = incomeChart(
    revenueDashboard.data.find(row => row.REVENUE_TYPE === shown),
    filter.dateType,
  )
  return (
    <ChartCard
      badge={
        chartType === 'TDV-KDNT' && (
          <ChartTypePicker
            choices={toChoices(
              Object.entries(parts).map(([value, key]) => ({ value, text: translate(key) })),
            )}
            label={title}
            onChoose={({ value }) => setShown(value)}
            value={shown}
            width={150}
          />
        )
      }
      errorString={revenueDashboard.error?.message}
      height={210}
      isNodata={!option}
      loading={revenueDashboard.loading}
      retryPress={() => dispatch(getDataChartIncomeDashboard())}
      title={title}
    >
      {option && <AppEChartPro accessibilityLabel={title} height={190} option={option} />}
      <ChartLegend entries={[{ color: INCOME_COLOR, text: translate('income') }]} mark="line" />
    </ChartCard>
  )
}
