import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/AppView'
import { useCommon } from '#/session/AppCommonProvider'
import { getValueE } from '#/session/evaluateSlice'
import { useAppDispatch } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { clearDataDasboard } from '../dashboardSlice'
import { KpiFilter } from './KpiFilter'
import { KpiLeft } from './KpiLeft'
import { KpiRight } from './KpiRight'
import { KpiSettling } from './useKpiChart'
import { useKpiWindow } from './useKpiWindow'

/** The KPI of an RM. It opens without figures and by months, whatever was shown before. */
export function KpiDashboard() {
  const dispatch = useAppDispatch()
  const { rsIdByName } = useCommon()
  const [isEmptied, setIsEmptied] = useState(false)
  useEffectOnce(() => {
    dispatch(getValueE(rsIdByName(AppConstants.RS_NAME.DASHBOARD)?.rsid ?? ''))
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
      <KpiSettling value={kpiWindow.isSettling}>
        <AppView style={styles.panels}>
          <KpiLeft />
          <KpiRight />
        </AppView>
      </KpiSettling>
    </AppView>
  )
}

const styles = StyleSheet.create({
  panels: { flex: 1, flexDirection: 'row', gap: spacing.normal },
  screen: { flex: 1, gap: spacing.normal, marginBottom: spacing.normal, marginHorizontal: spacing.normal },
})
