import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { newestOnly } from '#/api/newestOnly'
import { AppScrollView } from '#/components/AppScrollView'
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

const newestProfile = newestOnly()
const newestMovement = newestOnly()

/** The customer dashboard. */
export function Charts() {
  const dispatch = useAppDispatch()
  const block = useAppSelector(state => state.dashboardState.TypeDashboard)
  const { rsIdByName } = useCommon()
  useEffectOnce(() => {
    dispatch(getValueE(rsIdByName(AppConstants.RS_NAME.DASHBOARD)?.rsid ?? ''))
  })
  // Kept for the charts that are loaded by one of the two alone.
  const asked = useRef<{ time: string; filter?: CustomerChartFilter }>({ time: previousMonth() })

  const getDashboardSME = async (filter: CustomerChartFilter) => {
    getDashboardQELTO(asked.current.time, filter)
    dispatch(setLoading({ type: 'sme', value: true }))
    try {
      dispatch(setDataChartSME(await newestProfile(dashboardApi.fetchCustomerChartData(filter))))
    } catch {
      dispatch(setDataChartSME([]))
    }
    dispatch(setLoading({ type: 'sme', value: false }))
  }

  const getDashboardQELTO = async (time: string, filter = asked.current.filter) => {
    asked.current = { time, filter }
    dispatch(setLoading({ type: 'qelto', value: true }))
    try {
      const answer = dashboardApi.fetchCustomerChartQELTOData({ ...filter, transactionDate: time })
      dispatch(setDataCharQELTO(await newestMovement(answer)))
    } catch {
      dispatch(setDataCharQELTO([]))
    }
    dispatch(setLoading({ type: 'qelto', value: false }))
  }

  return (
    <AppScrollView contentContainerStyle={styles.page}>
      <ChartFilter onChange={getDashboardSME} />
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
