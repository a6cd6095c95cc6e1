/*
 * Shows four customer totals in a row of tiles, each computed from the rows of customer counts in
 * the store. It fetches nothing itself and uses the same rows and loading flag as the pie charts.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { parseNumberToString } from '#/utils/numbers'
import { ChartCard } from '../ChartCard'
import { sumCounts } from './sumCounts'

/**
 * `count` names the field to total and is also the React key, so each tile needs a different
 * field. `as const` keeps these names as literal types instead of plain `string`.
 */
const tiles = [
  { label: 'Khách hàng có vay', count: 'nbrCstOustnd' },
  { label: 'Khách hàng Qelto', count: 'nbrCstQelto' },
  { label: 'Khách hàng Payroll', count: 'nbrCstPayroll' },
  { label: 'Khách hàng code mới', count: 'nbrCstNew' },
] as const

export function CustomerCount() {
  const { loading, dataCustomerSME } = useAppSelector(state => state.dashboardState)
  return (
    <ChartCard
      height={72}
      isNodata={dataCustomerSME.length === 0}
      loading={loading}
      title="Thống kê số lượng Khách hàng"
    >
      <AppView style={styles.row}>
        {tiles.map(({ label, count }) => (
          <AppView key={count} style={styles.tile}>
            <AppText boldOrLight="bold">{label}</AppText>
            <AppText>Số lượng KH: {parseNumberToString(sumCounts(dataCustomerSME, count), 10)}</AppText>
          </AppView>
        ))}
      </AppView>
    </ChartCard>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.normal },
  tile: {
    backgroundColor: colors.clearBlue50,
    borderRadius: radii.card,
    flex: 1,
    gap: spacing.xs,
    padding: spacing.md,
  },
})
