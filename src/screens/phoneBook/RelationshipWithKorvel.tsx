/*
 * Loads a customer's business figures once and shares them between two of three sub-tabs, while
 * the cost and income tab gets only the customer code. The figures are also kept in the app's
 * store under the customer code, from where they are offered to the loader as its cached value.
 * Both sharing tabs receive the same load state, so they show loading and errors alike.
 */
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { CostIncome } from '#/company/CostIncome'
import { customerApi } from '#/company/data/customerApi'
import { setBusinessStatusCollection } from '#/company/data/customerSlice'
import { rowsByPeriod } from '#/company/periods'
import { SituationTable } from '#/company/SituationTable'
import { SubTabs } from '#/components/tabs/SubTabs'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { checkNullOrEmpty } from '#/utils/empty'
import { BusinessSituation } from './BusinessSituation'

type Props = { customerCode: string; status?: string | null }

/** Tab with figures on a customer's business with the bank. */
export function RelationshipWithKorvel({ customerCode, status }: Props) {
  const dispatch = useAppDispatch()
  const { data, ...load } = useLoad({
    key: ['businessStatus', customerCode],
    load: () => customerApi.businessStatus(customerCode),
    cached: useAppSelector(state => state.customerState.businessStatusCollection.listData[customerCode]),
    // Writes to the collection that `cached` reads from. Both must use the same customer code, or
    // one customer would be shown with the figures of another.
    store: businessStatus => dispatch(setBusinessStatusCollection({ customerCode, businessStatus })),
  })
  // `data` can be missing before the load is done, and the fallback then leaves all three periods
  // undefined.
  const { dataY1, dataT2, dataT1 } = data ?? {}
  // Each pair holds a row's label and the name of the field to read from every period. The order
  // of the first array sets the order of the periods. These rows are built even without data, so
  // the customer tab below passes an empty list in that case instead of four labels without
  // figures.
  const exploitation = rowsByPeriod(
    [dataY1, dataT2, dataT1],
    [
      ['WalletShare (%)\t', 'walletShare'],
      ['Thị phần ví tiền tại KRV', 'walletSize'],
      ['SL SP bắt buộc bán', 'nbrOfPrdLvl4'],
      ['Doanh thu thuần trước RR', 'dtttrrP'],
    ],
  )
  return (
    <SubTabs
      style={styles.tab}
      tabs={[
        {
          key: 'business',
          label: translate('business_situation'),
          panel: <BusinessSituation {...load} customerCode={customerCode} data={data} status={status} />,
        },
        {
          key: 'costIncome',
          label: translate('cost_income'),
          panel: <CostIncome customerCode={customerCode} />,
        },
        {
          key: 'customer',
          label: translate('customer_situation'),
          panel: (
            <SituationTable
              {...load}
              rows={checkNullOrEmpty(data) ? [] : exploitation}
              situation={data}
              title={translate('customer_situation')}
            />
          ),
        },
      ]}
    />
  )
}

const styles = StyleSheet.create({ tab: { flex: 1 } })
