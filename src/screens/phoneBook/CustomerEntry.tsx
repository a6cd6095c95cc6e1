/*
 * Loads a customer in three chained requests and lays the result out as a basic information card
 * above five tabs. The customer record is the central one: it supplies the title, the error state
 * and the flag that opens the restricted tabs. The other two requests each fill one value on the
 * card, and since nothing but their `data` and the first one's `loading` is read, their failure
 * leaves that value blank instead of replacing the screen with an error.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { CompanyTabs } from '#/company/CompanyTabs'
import { CreditPanels } from '#/company/CreditPanels'
import { creditOf } from '#/company/creditSource'
import { contactListApi } from '#/company/data/contactListApi'
import type { EntryProps } from '#/company/data/contactListTypes'
import { customerApi } from '#/company/data/customerApi'
import { FinanceReports } from '#/company/FinanceReports'
import { GeneralRepresentativeInfo } from '#/company/GeneralRepresentativeInfo'
import { ShareholderTable } from '#/company/ShareholderTable'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { saleOpportunityApi } from '#/screens/saleOnboarding/saleOpportunityApi'
import { usePermission } from '#/session/usePermission'
import { COLORS, colors, radii } from '#/theme/tokens'
import { aesHelper } from '#/utils/aesHelper'
import { AppConstants } from '#/utils/constants'
import { DetailKHHH } from './DetailKHHH'
import { EntryScreen } from './EntryScreen'
import { RelationshipWithKorvel } from './RelationshipWithKorvel'

/**
 * Screen of a customer in the app's phone book. Some tabs only show data to users who manage the customer.
 */
export function CustomerEntry({ taxCode, customerCode }: EntryProps) {
  const permission = usePermission(AppConstants.RS_NAME.KH360)
  // The following three requests run one after another. Each starts once the previous one has succeeded or
  // failed.
  const manager = useLoad({
    key: ['rmManagement', customerCode],
    // This request takes the customer code in encrypted form, whereas the two requests below are
    // given the plain code. Keep the difference when moving calls around.
    load: () => customerApi.rmManagement(aesHelper.encryptCustomerCode(customerCode)),
    enabled: customerCode !== '',
    isUrgent: true,
  })
  // `customer` is an empty object until the record exists, which is why the code below reads its
  // parts with `?.` and why `isManager` starts out undefined.
  const { data: customer = {}, ...record } = useLoad({
    key: ['phoneBookCustomer', customerCode],
    load: () => contactListApi.fetchBasicInforKHHH(customerCode, permission),
    enabled: !manager.loading,
  })
  // Joining both flags keeps the screen in its loading state while the first request runs and the
  // second is held back. It is passed after `{...record}` below, so it replaces the record's own
  // flag. The segment request waits for this value and isn't part of it, so the tabs can appear
  // before the segment is known.
  const loading = manager.loading || record.loading
  const segment = useLoad({
    key: ['segment', customerCode],
    load: () => saleOpportunityApi.fetchCustomerSegment(customerCode),
    enabled: !loading,
  })

  // A missing, null or false `isManager` leads to the notice. The page element has been created by
  // then, but a component in an element that isn't returned never mounts, so
  // `RelationshipWithKorvel`, for example, doesn't request its figures for such a user.
  const onlyForManager = (page: ReactNode) => (customer.isManager ? page : <NoPermission />)
  return (
    <EntryScreen {...record} loading={loading} title={customer.customerInfo?.fullName ?? ''}>
      <CompanyTabs
        cards={isOpen => (
          <DetailKHHH
            customerData={customer}
            tabOn={isOpen}
            rmMangement={manager.data}
            segment={segment.data}
          />
        )}
        tabs={[
          {
            title: 'Thông tin liên hệ',
            page: onlyForManager(
              <AppScrollView>
                <GeneralRepresentativeInfo customerData={customer} />
              </AppScrollView>,
            ),
          },
          { title: 'Thông tin mối quan hệ', page: <ShareholderTable taxCode={taxCode} /> },
          {
            title: 'Báo cáo tài chính',
            page: <FinanceReports customerCode={customerCode} request={customerApi.creditRatingsV2} />,
          },
          {
            title: 'Tình hình quan hệ TCTD khác',
            page: <CreditPanels source={creditOf(customer.customerInfo?.registrationNumber ?? '')} />,
          },
          {
            title: 'Tình hình quan hệ tại Korvel',
            page: onlyForManager(
              <RelationshipWithKorvel customerCode={customerCode} status={customer.systemInfo?.status} />,
            ),
          },
        ]}
      />
    </EntryScreen>
  )
}

/**
 * Takes the place of a tab's page only. The tab keeps its title and position, so the order of the
 * tabs is the same for all users.
 */
function NoPermission() {
  return (
    <AppView style={styles.noPermission}>
      <AppText style={styles.text}>Bạn không có quyền xem thông tin nay</AppText>
    </AppView>
  )
}

const styles = StyleSheet.create({
  noPermission: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flex: 1,
    justifyContent: 'center',
  },
  text: { color: COLORS.labelTextColor, textAlign: 'center' },
})
