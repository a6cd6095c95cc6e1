/*
 * Shows one line chart with controls for its period, while the rows and the loading flag come from
 * the dashboard store. The period is local state, either "MM/YYYY" or "YYYY", and its format alone
 * decides which report type is marked. The type menu and the picker dialog both end in
 * `changeTime`, which reports the new period through `onChange`. The parent has to load the rows
 * for it, as nothing is fetched here.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppLineChart } from '#/components/charts/AppLineChart'
import { MenuOptionFilterChartComponent } from '#/components/menus/MenuOptionFilterChartComponent'
import { useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { ChartCard } from '../ChartCard'
import { ChartLegend } from '../ChartLegend'
import { PeriodField } from '../PeriodField'
import { MonthYearPicker } from './MonthYearPicker'
import { isYear, movementChart, previousMonth } from './movement'

const title = 'Biểu đồ dịch chuyển Qelto'

/**
 * The press handler tells the types apart by reference (`type === byYear`), so the menu has to
 * hand back these same objects. A copy would count as the month type.
 */
const byMonth = { code: 'month', name: 'Theo tháng' }
const byYear = { code: 'year', name: 'Theo năm' }

const legend = [
  { color: colors.primaryBlue, text: 'Số lượng khách hàng' },
  { color: '#FFA95A', text: 'Số lượng giao dịch' },
]

/**
 * Line chart of the customers who use Qelto (the bank's e-banking service) and their transactions. The chart
 * ends at the selected month or year.
 */
export function ChartTransferQelto({ onChange }: { onChange?: (time: string) => void }) {
  const { loadingChartQELTO, dataCustomerQELTO } = useAppSelector(state => state.dashboardState)
  // React calls `previousMonth` once, on mount, because the function itself is passed. `onChange`
  // is not called for this first value, so the parent has to start from the same month on its own.
  const [time, setTime] = useState(previousMonth)
  const [isPicking, setIsPicking] = useState(false)
  // A type pressed in the menu also passes through here with a fresh default: last year, for
  // example "2025" during 2026, or the previous month.
  const changeTime = (chosen: string) => {
    setIsPicking(false)
    setTime(chosen)
    onChange?.(chosen)
  }
  return (
    <>
      <ChartCard
        headerHeight={140}
        height={340}
        isNodata={dataCustomerQELTO.length === 0}
        loading={loadingChartQELTO}
        menus={
          <AppView style={styles.menus}>
            <MenuOptionFilterChartComponent
              data={[byMonth, byYear]}
              itemSelected={isYear(time) ? byYear : byMonth}
              onPressItem={type =>
                changeTime(type === byYear ? dayjs().subtract(1, 'year').format('YYYY') : previousMonth())
              }
              notifiesOnReselect
              title="Loại báo cáo"
            />
            <PeriodField
              label="Thời điểm báo cáo"
              onPress={() => setIsPicking(true)}
              style={styles.time}
              text={time}
            />
          </AppView>
        }
        title={title}
      >
        <AppLineChart accessibilityLabel={title} {...movementChart(dataCustomerQELTO, time)} />
        <ChartLegend entries={legend} mark="points" />
      </ChartCard>
      {isPicking && <MonthYearPicker onClose={() => setIsPicking(false)} setTime={changeTime} time={time} />}
    </>
  )
}

const styles = StyleSheet.create({
  menus: {
    flexDirection: 'row',
    gap: spacing.normal,
    paddingBottom: spacing.normal,
    paddingHorizontal: spacing.normal,
  },
  time: { flex: 1 },
})
