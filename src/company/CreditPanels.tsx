/*
 * Puts three panels about the same company into tabs: loans, other duties and collateral. It
 * requests nothing itself. Each panel gets the same `source` and takes its request and display
 * options from there, so a change to `source` affects all three.
 */
import { StyleSheet } from 'react-native'
import { SubTabs } from '#/components/tabs/SubTabs'
import { translate } from '#/i18n/translate'
import type { CreditSource } from './creditSource'
import { FinancesGroupCollateral } from './FinancesGroupCollateral'
import { LoanBalanceInfo } from './LoanBalanceInfo'
import { OtherDutyInfo } from './OtherDutyInfo'

/** Tabs with a company's debts and collateral at other credit institutions. */
export function CreditPanels({ source }: { source: CreditSource }) {
  return (
    <SubTabs
      tabs={[
        { key: 'loans', label: translate('loan_balance_info'), panel: <LoanBalanceInfo source={source} /> },
        { key: 'duties', label: translate('other_duty_info'), panel: <OtherDutyInfo source={source} /> },
        {
          key: 'collateral',
          label: translate('collateral'),
          panel: <FinancesGroupCollateral source={source} />,
        },
      ]}
      style={styles.panels}
    />
  )
}

const styles = StyleSheet.create({ panels: { flex: 1 } })
