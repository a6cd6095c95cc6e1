import type { UnknownAction } from '@reduxjs/toolkit'
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { toAppError } from '#/api/createAppError'
import { newestOnly } from '#/api/newestOnly'
import { AppScrollView } from '#/components/AppScrollView'
import { showToast } from '#/components/AppToastHost'
import { AppView } from '#/components/AppView'
import { useCommon } from '#/session/AppCommonProvider'
import { getValueE } from '#/session/evaluateSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useEffectOnce } from '#/utils/useEffectOnce'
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

const newest = { sme: newestOnly(), qelto: newestOnly() }

/** The customer dashboard. */
export function Charts() {
  const dispatch = useAppDispatch()
  const block = useAppSelector(state => state.dashboardState.TypeDashboard)
  const { rsIdByName } = useCommon()
  useEffectOnce(() => {
    dispatch(getValueE(rsIdByName(AppConstants.RS_NAME.DASHBOARD)?.rsid ?? ''))
  })

  const load = async <Row,>(
    type: keyof typeof newest,
    answer: Promise<Row[]>,
    store: (rows: Row[]) => UnknownAction,
  ) => {
    dispatch(setLoading({ type, value: true }))
    try {
      dispatch(store((await newest[type](answer)) ?? []))
    } catch (error) {
      // The charts can only say that there is nothing.
      dispatch(store([]))
      showToast({ type: 'error', text1: toAppError(error).message })
    }
    dispatch(setLoading({ type, value: false }))
  }

  // The movement is loaded with each filter, and by itself for another time.
  const asked = useRef<{ time: string; filter?: CustomerChartFilter }>({ time: previousMonth() })
  const getDashboardQELTO = (time: string, filter = asked.current.filter) => {
    asked.current = { time, filter }
    const query = { ...filter, transactionDate: time }
    load('qelto', dashboardApi.fetchCustomerChartQELTOData(query), setDataCharQELTO)
  }
  const getDashboardSME = (filter: CustomerChartFilter) => {
    load('sme', dashboardApi.fetchCustomerChartData(filter), setDataChartSME)
    getDashboardQELTO(asked.current.time, filter)
  }

  // Nothing is shown for a filter that is still to be settled, nor for one that could not be.
  const waitFor = (lookup: Promise<unknown>) => {
    const rows = lookup.then(() => new Promise<never>(() => {}))
    load('sme', rows, setDataChartSME)
    load('qelto', rows, setDataCharQELTO)
  }

  return (
    <AppScrollView contentContainerStyle={styles.page}>
      <ChartFilter onChange={getDashboardSME} onLookup={waitFor} />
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
    </AppScrollView>
  )
}

const styles = StyleSheet.create({
  page: { gap: spacing.normal, paddingBottom: spacing.normal, paddingHorizontal: spacing.normal },
  row: { flexDirection: 'row', gap: spacing.normal },
})
