/*
 * Lays out the income dashboard: filter controls at the top, then four charts and two lists of top
 * customers. The controls all work on `incomeFilter`, and the screen reads the resulting filter
 * from the store. `useFigures` gets this filter, the function that loads the figures and the
 * values they depend on. The charts receive only their income type and take their data from the
 * store.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import {
  BlockControl,
  BranchControls,
  CustomersControl,
  PeriodControl,
  ReportControl,
} from '../ScopeControls'
import { useFigures } from '../useFigures'
import { IncomeChartComponent } from './IncomeChartComponent'
import {
  getDataChartIncomeDashboard,
  getDataTableIncomeDashboard,
  IReportType,
  incomeFilter,
} from './incomeDashboardSlice'
import { ListTopCustomerComponent } from './ListTopCustomerComponent'

const periods = { DAY: 'day', MONTH: 'month', MONTH_LK: 'accumulate_up_to_month' }

/** Income dashboard: income of an RM or of branches, and lists of their top customers. */
export function IncomeDashboard() {
  const dispatch = useAppDispatch()
  const filter = useAppSelector(state => state.incomeDashboardSlice.filter)
  const { reportType, dateType, division, rm, branchLv2, lineCustomer } = filter
  useEffectOnce(() => {
    dispatch(incomeFilter.start())
  })
  // One action loads the rows for all four charts, but each list of customers needs its own. The
  // two types must match the lists at the end of the screen. None of the actions waits for
  // another.
  const load = () => {
    dispatch(getDataChartIncomeDashboard())
    dispatch(getDataTableIncomeDashboard('DTTSRR'))
    dispatch(getDataTableIncomeDashboard('DTTTRR'))
  }
  // These are the filter fields that matter for the figures. If another field starts to affect
  // them, it belongs in this list too.
  useFigures(filter, load, [reportType, dateType, division, rm, branchLv2, lineCustomer])

  // The choice of customers appears only in reports by RM. The branch controls need a division
  // with `manager` set, so they are also hidden while no division is selected.
  return (
    <AppScrollView contentContainerStyle={styles.screen}>
      <AppView style={styles.filter}>
        <AppView style={styles.row}>
          <ReportControl filter={incomeFilter} />
          <BlockControl filter={incomeFilter} />
          <PeriodControl filter={incomeFilter} periods={periods} />
          {reportType === IReportType.RM && <CustomersControl filter={incomeFilter} />}
        </AppView>
        {division?.manager && (
          <AppView style={styles.row}>
            <BranchControls filter={incomeFilter} />
          </AppView>
        )}
      </AppView>
      <AppView style={styles.row}>
        <IncomeChartComponent chartType="DTTTRR" />
        <IncomeChartComponent chartType="DTTSRR" />
      </AppView>
      <AppView style={styles.row}>
        <IncomeChartComponent chartType="DTTTRR-TBT" />
        <IncomeChartComponent chartType="TDV-KDNT" />
      </AppView>
      <ListTopCustomerComponent type="DTTTRR" />
      <ListTopCustomerComponent type="DTTSRR" />
    </AppScrollView>
  )
}

const styles = StyleSheet.create({
  filter: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    gap: spacing.normal,
    padding: spacing.normal,
  },
  row: { flexDirection: 'row', gap: spacing.normal },
  screen: { gap: spacing.normal, paddingBottom: spacing.normal, paddingHorizontal: spacing.normal },
})
