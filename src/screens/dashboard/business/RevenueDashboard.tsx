import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { useAppDispatch } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import {
  BlockControl,
  BranchControls,
  CustomersControl,
  PeriodControl,
  ReportControl,
} from '../ScopeControls'
import { BalanceChartCard } from './BalanceChartCard'
import { businessFilter } from './revenueDashboardSlice'
import { TopBalanceList } from './TopBalanceList'

const periods = { DAY: 'day', WEEK: 'week', MONTH: 'month', YEAR: 'year_camel' }

/** Business dashboard: charts and top customers for loans, deposits and guarantees. */
export function RevenueDashboard() {
  const dispatch = useAppDispatch()
  useEffectOnce(() => {
    dispatch(businessFilter.start())
  })
  return (
    <AppScrollView contentContainerStyle={styles.screen}>
      <HorizontalScroll contentContainerStyle={styles.filter} style={styles.card}>
        <BlockControl filter={businessFilter} />
        <PeriodControl filter={businessFilter} periods={periods} />
        <ReportControl filter={businessFilter} />
        <BranchControls filter={businessFilter} />
        <CustomersControl filter={businessFilter} />
      </HorizontalScroll>
      <AppView style={styles.charts}>
        <BalanceChartCard kind="loan" />
        <BalanceChartCard kind="depo" />
        <BalanceChartCard kind="md" />
      </AppView>
      <TopBalanceList kind="loan" />
      <TopBalanceList kind="depo" />
      <TopBalanceList kind="md" />
    </AppScrollView>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: radii.card, overflow: 'hidden' },
  charts: { flexDirection: 'row', gap: 10 },
  filter: { backgroundColor: colors.white, flexGrow: 1, gap: spacing.normal, padding: spacing.normal },
  screen: { gap: spacing.normal, paddingBottom: spacing.normal, paddingHorizontal: spacing.normal },
})
