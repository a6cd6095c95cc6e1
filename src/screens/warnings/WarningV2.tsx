import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { useAppSelector } from '#/store/hooks'
import { logStandaloneUsage } from '#/store/usageLog'
import { spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { ProductWarnings } from './ProductWarnings'
import { RevenueCommitments } from './RevenueCommitments'
import { SlaWarnings } from './SlaWarnings'
import { WarningSearch } from './WarningSearch'
import { warningMode } from './warningSliceV2'

const tables = { products: ProductWarnings, sla: SlaWarnings, commitments: RevenueCommitments }

/** The warnings tab: a search panel above the selected list of warnings. */
export function WarningV2() {
  const Table = tables[useAppSelector(state => warningMode(state.warningSliceV2))]
  useEffectOnce(() => logStandaloneUsage('Warning', 'Cảnh báo', { withoutLoginTime: true }))
  return (
    <AppView style={styles.screen}>
      <WarningSearch />
      <Table />
    </AppView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: spacing.normal, marginHorizontal: 15, marginTop: 15 },
})
