import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { getValueE } from '#/session/evaluateSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { Settling } from '../ChartBody'
import { clearDataDasboard } from '../dashboardSlice'
import { KpiFilter } from './KpiFilter'
import { KpiLeft } from './KpiLeft'
import { KpiRight } from './KpiRight'
import { useKpiWindow } from './useKpiFilter'

/** The KPI of an RM. It opens without figures and by months, whatever was shown before. */
export function KpiDashboard() {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.DASHBOARD)
  const [isEmptied, setIsEmptied] = useState(false)
  useEffectOnce(() => {
    dispatch(getValueE(rsId))
    dispatch(clearDataDasboard())
    setIsEmptied(true)
  })
  return isEmptied && <Kpi />
}

function Kpi() {
  const kpiWindow = useKpiWindow()
  return (
    <AppView style={styles.screen}>
      <KpiFilter {...kpiWindow} />
      <Settling value={kpiWindow.isSettling}>
        <AppView style={styles.panels}>
          <KpiLeft />
          <KpiRight />
        </AppView>
      </Settling>
    </AppView>
  )
}

const styles = StyleSheet.create({
  panels: { flex: 1, flexDirection: 'row', gap: spacing.normal },
  screen: { flex: 1, gap: spacing.normal, marginBottom: spacing.normal, marginHorizontal: spacing.normal },
})
