/*
 * Lays out the pickers for division, period, end date and RM, and shows the calculated start date
 * as text. Choices take two paths. Division and period go to the store, where useKpiFilter notices
 * the change and reloads the dates and RMs. End date and RM go straight to the callbacks of that
 * hook, which publish new chart requests.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { BlockPicker } from '../BlockPicker'
import { DateField } from '../DateField'
import { setKpiPeriod, setTypeDashboard } from '../dashboardSlice'
import { toChoices } from '../filterChoices'
import { LabelledPicker } from '../LabelledPicker'
import { PeriodField } from '../PeriodField'
import type { useKpiFilter } from './useKpiFilter'

const periods = toChoices([
  { value: 'monthly', text: 'Tháng' },
  { value: 'daily', text: 'Ngày' },
])

/** Filter of the KPI dashboard. The user selects the end date, and the filter calculates the start date. */
export function KpiFilter({ end, latest, rm, rms, chooseEnd, chooseRm }: ReturnType<typeof useKpiFilter>) {
  const dispatch = useAppDispatch()
  const period = useAppSelector(state => state.dashboardState.kpiPeriod)
  // An empty period counts as daily here, as it does in useKpiFilter.
  const isMonthly = period === 'monthly'
  // Going back three steps makes four periods, counting both ends. A monthly end of 31/05/2024
  // gives 29/02/2024, shown as "02/2024", because dayjs clamps to the last day of a shorter month.
  // A daily end of 02/05/2024 gives "29/04/2024". Without an end date the start stays undefined
  // and its text is empty.
  const start = end && dayjs(end).subtract(3, isMonthly ? 'month' : 'day')
  const text = (date?: Date | dayjs.Dayjs) =>
    date ? dayjs(date).format(isMonthly ? 'MM/YYYY' : 'DD/MM/YYYY') : ''
  return (
    <AppView style={styles.bar}>
      <BlockPicker onChoose={block => dispatch(setTypeDashboard(block))} />
      <LabelledPicker
        choices={periods}
        label={translate('period')}
        onChoose={({ value }) => dispatch(setKpiPeriod(value === 'monthly' ? 'monthly' : 'daily'))}
        value={period}
        width={110}
      />
      <PeriodField
        label={translate(isMonthly ? 'kpi_dashboard_start_date' : 'kpi_dashboard_daily_start_date')}
        style={styles.time}
        text={text(start)}
      />
      <DateField
        date={end ?? latest}
        label={translate(isMonthly ? 'kpi_dashboard_end_date' : 'kpi_dashboard_daily_end_date')}
        latest={latest}
        onConfirm={chooseEnd}
        style={styles.time}
        text={text(end)}
      />
      <LabelledPicker
        choices={rms}
        label={translate('kpi_dashboard_rm')}
        onChoose={chooseRm}
        notifiesOnReselect
        searchable
        text={rm.text}
        value={rm.value}
        width={280}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.normal,
    padding: spacing.normal,
  },
  time: { width: 140 },
})
