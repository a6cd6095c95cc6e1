/*
 * Loads two sets of figures for one customer and hands each to its own sub-tab, while the cost and
 * income panel gets only the customer code. Both loads follow the same path: `useLoad` is given a
 * cached value from the store, a request, and a function that puts the answer back into the store
 * under the customer code.
 */
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { CostIncome } from '#/company/CostIncome'
import { customerApi } from '#/company/data/customerApi'
import type { CustomerKeys } from '#/company/data/customerDetailTypes'
import { setBusinessStatusCollectionV2, setBusinessStatusCollectionV3 } from '#/company/data/customerSlice'
import { monthOf, situationPeriods } from '#/company/periods'
import { SubTabs } from '#/components/tabs/SubTabs'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { BusinessSituation } from './BusinessSituation'
import { ExploitedCustomersStatus } from './ExploitedCustomersStatus'

/** Tab with figures on the customer's business with the bank. */
export function RelationshipTab({ customerCode, branchCode }: CustomerKeys) {
  const dispatch = useAppDispatch()
  // Decides which request supplies the customer situation: 'SME' and 'CIB' use `businessStatusV3`,
  // any other value uses `businessStatus`.
  const block = useAppSelector(state => state.customerSliceV2.customerType360)
  const { businessStatusCollectionV2, businessStatusCollectionV3 } = useAppSelector(
    state => state.customerState,
  )

  // The answers of both possible requests go into the same V3 collection, so its readers must cope
  // with either.
  const customerSituation = useLoad({
    key: ['customerSituation', customerCode],
    load: () =>
      block === 'SME' || block === 'CIB'
        ? customerApi.businessStatusV3(customerCode)
        : customerApi.businessStatus(customerCode),
    cached: businessStatusCollectionV3.listData[customerCode],
    store: businessStatus => dispatch(setBusinessStatusCollectionV3({ customerCode, businessStatus })),
  })
  const businessSituation = useLoad({
    key: ['businessSituation', customerCode, branchCode],
    // The periods are worked out when the request starts, not on render. `join()` puts commas
    // between them, so `listDate` is one string of three months.
    load: () => {
      const { firstMonth, secondMonth, year } = situationPeriods()
      const listDate = [firstMonth, secondMonth, year].map(monthOf).join()
      return customerApi.businessStatusV2({ listDate, customerCode, branchCode })
    },
    cached: businessStatusCollectionV2.listData[customerCode],
    // A null or undefined answer isn't stored, but an empty list is, because an empty array is
    // truthy.
    store: businessStatus =>
      businessStatus && dispatch(setBusinessStatusCollectionV2({ customerCode, businessStatus })),
  })

  return (
    <SubTabs
      tabs={[
        {
          key: 'business',
          label: translate('business_situation'),
          panel: <BusinessSituation {...businessSituation} />,
        },
        {
          key: 'costIncome',
          label: translate('cost_income'),
          panel: <CostIncome customerCode={customerCode} withLast12Months />,
        },
        {
          key: 'customer',
          label: translate('customer_situation'),
          panel: <ExploitedCustomersStatus {...customerSituation} />,
        },
      ]}
      style={styles.tab}
    />
  )
}

const styles = StyleSheet.create({ tab: { flex: 1 } })
