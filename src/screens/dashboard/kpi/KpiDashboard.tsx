/*
 * Resets the stored KPI figures and then mounts the filter and the two chart panels. The screen
 * has two stages: the outer component clears the store in an effect, and only then renders
 * KpiPanels, whose useKpiFilter hook starts the loading.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { getValueE } from '#/session/evaluateSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { ChartFilterLoading } from '../ChartBody'
import { clearDataDasboard } from '../dashboardSlice'
import { KpiFilter } from './KpiFilter'
import { KpiLeft } from './KpiLeft'
import { KpiRight } from './KpiRight'
import { useKpiFilter } from './useKpiFilter'

/** KPI dashboard of an RM. It clears old figures before it shows any charts. */
export function KpiDashboard() {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.DASHBOARD)
  // False during the first render, so nothing is shown until the effect below has run.
  const [isReset, setIsReset] = useState(false)
  useEffectOnce(() => {
    dispatch(getValueE(rsId))
    dispatch(clearDataDasboard())
    setIsReset(true)
  })
  return isReset && <KpiPanels />
}

/**
 * Kept as a separate component so that useKpiFilter doesn't run before the reset. Otherwise its
 * requests could start while old figures are still in the store.
 */
function KpiPanels() {
  // The hook publishes the first chart requests before isFilterLoading turns false.
  const filter = useKpiFilter()
  return (
    <AppScrollView contentContainerStyle={styles.screen}>
      <KpiFilter {...filter} />
      <ChartFilterLoading value={filter.isFilterLoading}>
        <AppView style={styles.panels}>
          <KpiLeft />
          <KpiRight />
        </AppView>
      </ChartFilterLoading>
    </AppScrollView>
  )
}

const styles = StyleSheet.create({
  // `height` is the minimum, enough for a whole chart. On a low screen, the dashboard scrolls.
  panels: { flexDirection: 'row', flexGrow: 1, gap: spacing.normal, height: 310 },
  screen: {
    flexGrow: 1,
    gap: spacing.normal,
    paddingBottom: spacing.normal,
    paddingHorizontal: spacing.normal,
  },
})
