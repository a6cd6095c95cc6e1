import { type RouteProp, useRoute } from '@react-navigation/native'
import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ActivityPanel } from '#/activity/ActivityPanel'
import type { CustomerKeys } from '#/company/data/customerDetailTypes'
import { setCustomerCode } from '#/company/data/customerSlice'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { DetailHeader } from '#/components/headers/DetailHeader'
import { AppWatermark } from '#/components/layout/AppWatermark'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { PagedTabs } from '#/components/tabs/PagedTabs'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { useIsNewestOfKind } from '#/utils/useIsTopmostOfRoute'
import { useScreenBackKey } from '#/utils/useScreenBackKey'
import { BiddingTab } from './BiddingTab'
import { CreditInstitutionsTab } from './CreditInstitutionsTab'
import { DetailAction } from './DetailAction'
import { FinanceReportTab } from './FinanceReportTab'
import { FurtherInformationTab } from './FurtherInformationTab'
import { GeneralTab } from './GeneralTab'
import { RelationshipTab } from './RelationshipTab'
import { RiskTab } from './RiskTab'
import { ServicesTab } from './ServicesTab'
import { ShareholdersTab } from './ShareholdersTab'
import { useCustomer } from './useCustomer'

/** The tabs after the general one, and what they need besides the code; each scrolls what it holds. */
const tabs: { title: string; Tab: ComponentType<CustomerKeys>; needs?: (keyof CustomerKeys)[] }[] = [
  { title: 'Thông tin mối quan hệ', Tab: ShareholdersTab, needs: ['taxCode'] },
  { title: 'Sản phẩm dịch vụ', Tab: ServicesTab },
  { title: 'Quản trị rủi ro', Tab: RiskTab },
  { title: 'Báo cáo tài chính', Tab: FinanceReportTab },
  { title: 'Tình hình quan hệ tại Korvel', Tab: RelationshipTab, needs: ['branchCode'] },
  { title: 'Tình hình quan hệ TCTD', Tab: CreditInstitutionsTab, needs: ['identifiedNumber'] },
  { title: 'Chiến dịch', Tab: BiddingTab, needs: ['identifiedNumber'] },
  { title: 'Thông tin khai thác thêm', Tab: FurtherInformationTab, needs: ['identifiedNumber', 'taxCode'] },
]

/** The 360-degree view of one business customer. */
export function CustomerDetail() {
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'CustomerDetail'>>()
  const { customerCode = '', branchCode = '', taxCode = '', identifiedNumber = '', segment = '' } = params
  const dispatch = useAppDispatch()
  const isNewest = useIsNewestOfKind()
  const isHeld = useAppSelector(state => state.customerState.customerCode === customerCode)
  useEffect(() => {
    if (isNewest && !isHeld) dispatch(setCustomerCode(customerCode))
  }, [dispatch, isNewest, isHeld, customerCode])
  const [isOpen, setIsOpen] = useState(isHeld)
  if (isHeld && !isOpen) setIsOpen(true)
  useLeaveToCustomers()

  // Nothing is drawn before the store tells of this customer too.
  return (
    <AppView style={styles.screen}>
      <DetailHeader title={`${translate('customer_360')}/${translate('customer_detail')}`} />
      {isOpen && (
        <Customer
          key={JSON.stringify(params)}
          opened={{ customerCode, branchCode, taxCode, identifiedNumber }}
          segment={segment}
          firstTab={Number(params.tab) || 0}
          isHeld={isHeld}
        />
      )}
      <AppWatermark />
    </AppView>
  )
}

function Customer({
  opened,
  segment,
  firstTab,
  isHeld,
}: {
  opened: CustomerKeys
  segment: string
  firstTab: number
  isHeld: boolean
}) {
  const customer = useCustomer(opened, isHeld)
  const { keys, loadingRecord, hasBody, isComplete } = customer
  const [offeredTabs] = useState(useOfferedTabs(opened.branchCode))
  const first = firstTab <= offeredTabs.length ? firstTab : 0
  const [current, setCurrent] = useState(first)
  if (!hasBody) return null

  const general = {
    title: 'Thông tin 360',
    page: (
      <Page isThere={isComplete || current === 0}>
        <AppScrollView>
          <GeneralTab customer={customer} segment={segment} />
        </AppScrollView>
      </Page>
    ),
  }
  const others = offeredTabs.map(({ title, Tab, needs = [] }, index) => ({
    title,
    page: (
      <Page isThere={isComplete || current === index + 1}>
        {loadingRecord && needs.some(key => keys[key] === '') ? (
          <AppViewWithErrorAndLoading loading styleLoading={styles.page} />
        ) : (
          <Tab {...keys} />
        )}
      </Page>
    ),
  }))
  return (
    <>
      <DetailAction
        customerCode={keys.customerCode}
        customerInfo={customer.customerData.customerInfo}
        isComplete={isComplete}
        loading={loadingRecord}
      />
      <PagedTabs barWaits={!isComplete} current={current} onChange={setCurrent} tabs={[general, ...others]}>
        {isComplete && <ActivityPanel owner={{ customerCode: keys.customerCode }} />}
      </PagedTabs>
    </>
  )
}

/** Further information is for the customer's own branch, and for managers of it. */
function useOfferedTabs(branchCode: string) {
  const isManager = useAppSelector(state => state.calendarState.ListRM_CBQL.length > 0)
  const managedBranches = useAppSelector(state => state.tenderDataSlice.DataBranch)
  const ownBranch = useAppUser().getBasiclUserLoginInfo()?.branch
  const offersAll = isManager
    ? managedBranches.some(({ value }) => value === branchCode)
    : branchCode === '' || branchCode === ownBranch
  return offersAll ? tabs : tabs.slice(0, -1)
}

function Page({ isThere, children }: { isThere: boolean; children: ReactNode }) {
  return isThere && <AppView style={styles.page}>{children}</AppView>
}

/** The back key leads to the customers, wherever this one was opened from. */
function useLeaveToCustomers() {
  const navigation = useAppNavigation()
  useScreenBackKey(() => {
    navigation.navigate('AppTab', { screen: 'Customer' })
    return true
  })
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: spacing.normal },
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.normal,
    paddingHorizontal: spacing.normal,
    paddingTop: spacing.normal,
  },
})
