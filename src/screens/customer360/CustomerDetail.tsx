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
import { useIsTopmostOfRoute } from '#/utils/useIsTopmostOfRoute'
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

/** The tabs after the general tab. `needs` lists the codes that a tab needs to load its data. */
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

/** Screen with the 360-degree view of a business customer. */
export function CustomerDetail() {
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'CustomerDetail'>>()
  const { customerCode = '', branchCode = '', taxCode = '', identifiedNumber = '', segment = '' } = params
  const dispatch = useAppDispatch()
  const isTopmost = useIsTopmostOfRoute()
  const isInStore = useAppSelector(state => state.customerState.customerCode === customerCode)
  useEffect(() => {
    if (isTopmost && !isInStore) dispatch(setCustomerCode(customerCode))
  }, [dispatch, isTopmost, isInStore, customerCode])
  const [isOpen, setIsOpen] = useState(isInStore)
  if (isInStore && !isOpen) setIsOpen(true)
  useBackKeyToCustomerList()

  // Render only the header until the store has this customer's code.
  return (
    <AppView style={styles.screen}>
      <DetailHeader title={`${translate('customer_360')}/${translate('customer_detail')}`} />
      {isOpen && (
        <Customer
          key={JSON.stringify(params)}
          opened={{ customerCode, branchCode, taxCode, identifiedNumber }}
          segment={segment}
          firstTab={Number(params.tab) || 0}
          isInStore={isInStore}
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
  isInStore,
}: {
  opened: CustomerKeys
  segment: string
  firstTab: number
  isInStore: boolean
}) {
  const customer = useCustomer(opened, isInStore)
  const { keys, loadingRecord, hasBody, isCardShown } = customer
  const [offeredTabs] = useState(usePermittedTabs(opened.branchCode))
  const first = firstTab <= offeredTabs.length ? firstTab : 0
  const [current, setCurrent] = useState(first)
  if (!hasBody) return null

  const general = {
    title: 'Thông tin 360',
    page: (
      <Page isRendered={isCardShown || current === 0}>
        <AppScrollView>
          <GeneralTab customer={customer} segment={segment} />
        </AppScrollView>
      </Page>
    ),
  }
  const others = offeredTabs.map(({ title, Tab, needs = [] }, index) => ({
    title,
    page: (
      <Page isRendered={isCardShown || current === index + 1}>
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
        isCardShown={isCardShown}
        loading={loadingRecord}
      />
      <PagedTabs
        isBarDeferred={!isCardShown}
        current={current}
        onChange={setCurrent}
        tabs={[general, ...others]}
      >
        {isCardShown && <ActivityPanel owner={{ customerCode: keys.customerCode }} />}
      </PagedTabs>
    </>
  )
}

/**
 * `branchCode` decides whether the user sees the screen's last tab. It is "" if the previous screen didn't
 * pass it.
 */
function usePermittedTabs(branchCode: string) {
  const isManager = useAppSelector(state => state.calendarState.ListRM_CBQL.length > 0)
  const managedBranches = useAppSelector(state => state.tenderDataSlice.DataBranch)
  const ownBranch = useAppUser().getBasiclUserLoginInfo()?.branch
  const offersAll = isManager
    ? managedBranches.some(({ value }) => value === branchCode)
    : branchCode === '' || branchCode === ownBranch
  return offersAll ? tabs : tabs.slice(0, -1)
}

function Page({ isRendered, children }: { isRendered: boolean; children: ReactNode }) {
  return isRendered && <AppView style={styles.page}>{children}</AppView>
}

function useBackKeyToCustomerList() {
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
