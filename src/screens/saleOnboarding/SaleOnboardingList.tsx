/*
 * Configures the shared `SearchedTab` for sales by giving it the slice's actions and criteria, the
 * request, the function that builds the request body, and the row to draw. Searching and loading
 * are left to that component, while this one decides how a sale looks and what opens when it is
 * pressed.
 */
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'
import { RecordRow } from './RecordRow'
import { SearchedTab } from './SearchedTab'
import { saleOnboardingApi } from './saleOnboardingApi'
import { saleOnboardingSlice } from './saleOnboardingSlice'
import { saleOnboardingBody } from './searchBodies'

/**
 * Names the list of statuses for both the search picker and the rows, so the two use the same set.
 */
const { SALE_STATUS } = AppConstants.COMMON_CODE

/** Tab with the list of sales. */
export function SaleOnboardingList() {
  const navigation = useAppNavigation()
  const criteria = useAppSelector(state => state.saleOnboardingState)
  // Pressing a row passes on the customer, target and opportunity codes, so the detail screen can
  // load those cards without waiting for the sale. The keys of `statusColors` are status codes;
  // object keys are strings, so `1` also matches '1'.
  return (
    <SearchedTab
      actions={saleOnboardingSlice.actions}
      codeOf={row => row.saleCode}
      criteria={criteria}
      load={saleOnboardingApi.fetchSaleList}
      createBody={saleOnboardingBody}
      renderRow={row => (
        <RecordRow
          code={row.saleCode}
          customerCode={row.customerCode}
          customerName={row.customerName}
          statusColors={{ 1: colors.darkGreen, 2: colors.primaryBlue, 3: colors.coralRed }}
          codeIcon={AppImages.IC_SALE_CODE}
          onPress={() =>
            navigation.navigate('SaleOnboardingDetail', {
              id: row.id,
              saleCode: row.saleCode,
              saleStatus: row.saleStatus,
              customerCode: row.customerCode,
              customerName: row.customerName,
              targetCode: row.targetCode,
              opportunityCode: row.opportunityCode,
              division: row.division,
            })
          }
          status={row.saleStatus}
          statuses={SALE_STATUS}
        />
      )}
      search={{
        codeLabel: translate('sale_code'),
        statuses: SALE_STATUS,
        statusLabel: translate('sale_status'),
      }}
    />
  )
}
