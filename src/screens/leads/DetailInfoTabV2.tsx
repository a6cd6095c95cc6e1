/*
 * Renders the read-only view of one lead. `DetailInfoTabV2` turns the load state into an error,
 * loading, no-data or content view, and mounts `Tabs` only once `data` exists, so `Tabs` reads the
 * lead without checking for it. `Tabs` derives the tax code and the credit number from the lead,
 * loads turnover and status for the card at the top, and passes the identifiers on to the tab
 * pages, which receive no loaded results from here.
 */
import { StyleSheet } from 'react-native'
import { ActivityPanel } from '#/activity/ActivityPanel'
import { useLoad } from '#/api/useLoad'
import { CompanyTabs } from '#/company/CompanyTabs'
import { CreditPanels } from '#/company/CreditPanels'
import { creditOf } from '#/company/creditSource'
import { customerApi } from '#/company/data/customerApi'
import { ShareholderTable } from '#/company/ShareholderTable'
import { useDeferUntilCardShown } from '#/company/useDeferUntilCardShown'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { DetailHeader } from '#/components/headers/DetailHeader'
import type { LoadState } from '#/components/tabs/SubTabPanel'
import { colors, radii, spacing } from '#/theme/tokens'
import { BasicInforPontential } from './BasicInforPontential'
import { BusinessReportTab } from './BusinessReportTab'
import { FurtherMiningInformation } from './FurtherMiningInformation'
import type { LeadDTO } from './leadTypes'

type Props = LoadState & {
  data: LeadDTO | undefined
  leadCode: string
  businessRegistrationNumber: string
  backAction: () => void
}

/** Details of a lead, with `CompanyCard`s at the top and tabs below. */
export function DetailInfoTabV2({ data, leadCode, businessRegistrationNumber, backAction, ...load }: Props) {
  // The header and `ActivityPanel` stand outside the loading wrapper, so going back and the
  // activities don't depend on `data`. Until the name is known, the title ends after the slash.
  return (
    <>
      <DetailHeader callBack={backAction} title={`Khách hàng tiềm năng / ${data?.fullName ?? ''}`} />
      <AppView style={styles.content}>
        <AppViewWithErrorAndLoading
          {...load}
          isNodata={!data}
          style={styles.page}
          styleError={[styles.content, styles.box]}
          styleLoading={styles.content}
          styleNodata={[styles.content, styles.box]}
        >
          {data && <Tabs {...{ businessRegistrationNumber, data, leadCode }} />}
        </AppViewWithErrorAndLoading>
        <ActivityPanel owner={{ leadCode }} />
      </AppView>
    </>
  )
}

type TabsProps = { data: LeadDTO; leadCode: string; businessRegistrationNumber: string }

function Tabs({ data, leadCode, businessRegistrationNumber }: TabsProps) {
  const taxCode = data.taxCode ?? ''
  // Turnover is shown for the previous calendar year: during 2031 this is 2030, and the card gets
  // the last row whose `year` is the text "2030".
  const year = new Date().getFullYear() - 1
  // Keep the hook on the left of `&&`. On the right, it would be skipped for an empty tax code,
  // and React requires the same hooks on every render.
  const canLoad = useDeferUntilCardShown() && taxCode !== ''
  const turnover = useLoad({
    key: ['turnover', taxCode, year],
    load: () => customerApi.getTurnoverAmount({ taxCode, year }),
    enabled: canLoad,
  })
  // The answer is a list, of which the card uses the first entry. An empty list or a load that
  // hasn't finished gives undefined.
  const status = useLoad({
    key: ['customerStatus', taxCode],
    load: () => customerApi.getStatusKHTN({ taxCode }),
    enabled: canLoad,
  })
  // Uses `||` instead of `??` so that empty text also falls through: with tax code "" and
  // registration number "0123", the result is "0123".
  const creditNumber =
    taxCode || data.customerInfo?.registrationNumber || data.businessRegistrationNumber || ''

  return (
    <CompanyTabs
      cards={isOpen => (
        <BasicInforPontential
          data={data}
          status={status.data?.[0]?.NOIDUNGTRANGTHAI}
          tabOn={isOpen}
          turnover={turnover.data?.data.findLast(row => row.year === String(year))}
        />
      )}
      tabs={[
        { title: 'Thông tin mối quan hệ', page: <ShareholderTable taxCode={taxCode} /> },
        {
          title: 'Tình hình quan hệ TCTD khác',
          page: (
            <CreditPanels
              source={{
                ...creditOf(creditNumber),
                // Collateral is loaded by tax code, not by registration number.
                collateral: creditOf(taxCode).collateral,
                datesCredit: true,
              }}
            />
          ),
        },
        { title: 'Thông tin tài chính', page: <BusinessReportTab customerCode={taxCode} /> },
        {
          title: 'Thông tin khai thác thêm',
          keepsMounted: true,
          page: (
            <FurtherMiningInformation
              data={data}
              identifiedNumber={businessRegistrationNumber}
              leadCode={leadCode}
            />
          ),
        },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.white, borderRadius: radii.card, marginBottom: spacing.normal },
  content: { flex: 1 },
  page: { flex: 1, paddingBottom: spacing.normal },
})
