/*
 * Connects the shared search tab to opportunities. The store supplies the criteria,
 * `opportunityBody` turns them into a request body, and the API returns pages of rows. A pressed
 * row hands its fields to the detail screen as route parameters, so that screen has a title and a
 * customer code before its own load ends.
 */
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { RecordRow } from './RecordRow'
import { SearchedTab } from './SearchedTab'
import { saleOpportunityApi } from './saleOpportunityApi'
import { saleOpportunitySlice } from './saleOpportunitySlice'
import { opportunityBody } from './searchBodies'

const { OPP_STATUS } = AppConstants.COMMON_CODE

/** Tab with the opportunities. */
export function SaleOpportunityList() {
  const navigation = useAppNavigation()
  // The whole slice state is passed on, including the `reload` flag that `SearchedTab` watches to
  // load again after a record was changed.
  const criteria = useAppSelector(state => state.saleOpportunityState)
  // The detail screen locks its buttons by the row's `status`, so this list has to be reloaded
  // after a change for the next visit to get the current value.
  return (
    <SearchedTab
      actions={saleOpportunitySlice.actions}
      codeOf={row => row.opportunityCode}
      criteria={criteria}
      load={saleOpportunityApi.fetchOpportunities}
      onAdd={() => navigation.navigate('SaleOpportunityAdd')}
      createBody={opportunityBody}
      renderRow={row => (
        <RecordRow
          code={row.opportunityCode}
          customerCode={row.customerCode}
          customerName={row.fullName}
          onPress={() =>
            navigation.navigate('SaleOpportunityDetail', {
              id: row.id,
              opportunityCode: row.opportunityCode,
              customerCode: row.customerCode,
              fullname: row.fullName,
              status: row.status,
              division: row.divisionCode,
            })
          }
          status={row.status}
          statuses={OPP_STATUS}
        />
      )}
      search={{
        codeLabel: translate('opportunity_code'),
        statuses: OPP_STATUS,
        statusLabel: translate('customer_status'),
      }}
    />
  )
}
