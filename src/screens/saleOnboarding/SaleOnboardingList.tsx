import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { store } from '#/store/store'
import { colors } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'
import { latestFirst } from './latestFirst'
import { RecordRow } from './RecordRow'
import { RecordSearch } from './RecordSearch'
import { RecordTab } from './RecordTab'
import { saleOnboardingApi } from './saleOnboardingApi'
import { saleOnboardingSlice } from './saleOnboardingSlice'
import { saleOnboardingBody } from './searchBodies'
import { useRecordList } from './useRecordList'

const { SALE_STATUS } = AppConstants.COMMON_CODE
const { setCheckSearch, setCriteria, setRefreshList } = saleOnboardingSlice.actions

/** The targets that were sold, on their way to the customer. */
export function SaleOnboardingList() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const criteria = useAppSelector(state => state.saleOnboardingState)
  const list = useRecordList({
    read: isOpening => saleOnboardingBody(store.getState(), isOpening),
    load: (body, page) => saleOnboardingApi.fetchSaleList({ page }, body),
    isChanged: criteria.checkSearch,
    onReload: () => dispatch(setCheckSearch(false)),
  })
  return (
    <RecordTab
      {...list}
      emptyText={translate('no_data')}
      onRefresh={() => {
        dispatch(setRefreshList())
        list.retryPress()
      }}
      renderRow={row => (
        <RecordRow
          code={row.saleCode}
          customerCode={row.customerCode}
          customerName={row.customerName}
          dots={{ 1: colors.darkGreen, 2: colors.primaryBlue, 3: colors.coralRed }}
          mark={AppImages.IC_SALE_CODE}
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
      rows={latestFirst(list.rows, row => row.saleCode)}
      search={
        <RecordSearch
          codeLabel={translate('sale_code')}
          criteria={criteria}
          onChange={change => dispatch(setCriteria(change))}
          onSearch={list.retryPress}
          statuses={SALE_STATUS}
          statusLabel={translate('sale_status')}
        />
      }
    />
  )
}
