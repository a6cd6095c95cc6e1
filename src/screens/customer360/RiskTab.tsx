/*
 * Arranges the risk panels as sub-tabs and passes the customer code on to the rating and
 * collateral panels. No data are loaded at this level, and the other customer keys aren't used.
 */
import { StyleSheet } from 'react-native'
import type { CustomerKeys } from '#/company/data/customerDetailTypes'
import { SubTabs } from '#/components/tabs/SubTabs'
import { translate } from '#/i18n/translate'
import { CreditRanking } from './CreditRanking'
import { RiskManageCollateral } from './RiskManageCollateral'

/** Tab with the customer's credit rating and collateral. */
export function RiskTab({ customerCode }: CustomerKeys) {
  return (
    <SubTabs
      tabs={[
        {
          key: 'rank',
          label: translate('credit_rank'),
          panel: <CreditRanking customerCode={customerCode} />,
        },
        {
          key: 'collateral',
          label: translate('collateral'),
          panel: <RiskManageCollateral customerCode={customerCode} />,
        },
        { key: 'warning', label: translate('early_warning_model'), panel: null },
      ]}
      style={styles.tab}
    />
  )
}

/**
 * Lets the sub-tabs fill the height that the parent leaves them.
 */
const styles = StyleSheet.create({ tab: { flex: 1 } })
