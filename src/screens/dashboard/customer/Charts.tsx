/*
 * Loads the data of the customer dashboard and lays out its charts. A filter change reaches
 * `getDashboardSME`, which starts one request for the customer counts and one for the line chart;
 * a new period in the line chart repeats only the second. Both go through `load`, which puts the
 * rows and loading flags into the store, where the charts read them. A ref keeps the last filter
 * and period, so each of the two can change without losing the other.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { toAppError } from '#/api/createAppError'
import { newestOnly } from '#/api/newestOnly'
import { AppView } from '#/components/basics/AppView'
import { showToast } from '#/components/feedback/AppToastHost'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { getValueE } from '#/session/evaluateSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { ChartFilterLoading } from '../ChartBody'
import { dashboardApi } from '../dashboardApi'
import { setDataCharQELTO, setDataChartSME, setLoading } from '../dashboardSlice'
import { ChartCustomerQelto } from './ChartCustomerQelto'
import { ChartFilter } from './ChartFilter'
import { ChartTransferQelto } from './ChartTransferQelto'
import { CustomerCount } from './CustomerCount'
import { CustomerPie } from './CustomerPie'
import type { CustomerChartFilter } from './customerTypes'
import { previousMonth } from './movement'
import { piesOf } from './pies'
import { useChartFilter } from './useChartFilter'

/**
 * Each request type takes its own turns, so a new line chart request doesn't make a running count
 * request outdated.
 */
const takeTurn = { sme: newestOnly(), qelto: newestOnly() }

/** Customer dashboard: its filter and all charts. */
export function Charts() {
  const dispatch = useAppDispatch()
  const block = useAppSelector(state => state.dashboardState.TypeDashboard)
  const { rsId } = usePermission(AppConstants.RS_NAME.DASHBOARD)
  useEffectOnce(() => {
    dispatch(getValueE(rsId))
  })

  const load = async <Row,>(
    type: keyof typeof takeTurn,
    answer: Promise<Row[]>,
    store: (rows: Row[]) => UnknownAction,
  ) => {
    // Take the turn before waiting. Taken after the `await`, a slow old answer would count as the
    // newest.
    const isNewest = takeTurn[type]()
    dispatch(setLoading({ type, value: true }))
    const rows = await answer.catch(error => {
      // After an error, the charts only show "no data". So show the error in a toast.
      if (isNewest()) showToast({ type: 'error', text1: toAppError(error).message })
      // An empty list lets a failed request continue below, so old rows are cleared and the
      // loading flag is reset.
      return []
    })
    // A newer request of this type is now responsible for the rows and the flag, so an outdated
    // answer changes neither.
    if (!isNewest()) return
    dispatch(store(rows))
    dispatch(setLoading({ type, value: false }))
  }

  // `ChartTransferQelto` uses the dashboard's filter, but has its own picker for the month or year.
  const qeltoFilter = useRef<{ time: string; filter?: CustomerChartFilter }>({ time: previousMonth() })
  const getDashboardQELTO = (time: string) => {
    qeltoFilter.current.time = time
    // The period replaces the filter's day: with "31/05/2026" in the filter and "04/2026" in the
    // picker, the query carries "04/2026".
    const query = { ...qeltoFilter.current.filter, transactionDate: time }
    load('qelto', dashboardApi.fetchCustomerChartQELTOData(query), setDataCharQELTO)
  }
  const getDashboardSME = (filter: CustomerChartFilter) => {
    load('sme', dashboardApi.fetchCustomerChartData(filter), setDataChartSME)
    // Store the filter first, because `getDashboardQELTO` reads it from the ref. The period chosen
    // earlier stays in force.
    qeltoFilter.current.filter = filter
    getDashboardQELTO(qeltoFilter.current.time)
  }
  const filter = useChartFilter(getDashboardSME)

  return (
    <AppScrollView contentContainerStyle={styles.page}>
      <ChartFilter {...filter} />
      <ChartFilterLoading value={filter.isFilterLoading}>
        <AppView style={styles.row}>
          {piesOf(block).map(pie => (
            <CustomerPie key={pie.title} {...pie} />
          ))}
        </AppView>
        <CustomerCount />
        <AppView style={styles.row}>
          <ChartCustomerQelto />
          <ChartTransferQelto onChange={getDashboardQELTO} />
        </AppView>
      </ChartFilterLoading>
    </AppScrollView>
  )
}

const styles = StyleSheet.create({
  page: { gap: spacing.normal, paddingBottom: spacing.normal, paddingHorizontal: spacing.normal },
  row: { flexDirection: 'row', gap: spacing.normal },
})
