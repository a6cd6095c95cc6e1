import { useRoute } from '@react-navigation/native'
import { type ComponentType, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/AppView'
import { PagedTabs } from '#/components/PagedTabs'
import { colors, spacing } from '#/theme/tokens'
import { BiddingTab } from './BiddingTab'
import { CreditInstitutionsTab } from './CreditInstitutionsTab'
import type { CustomerKeys } from './customerDetailTypes'
import { FinanceReportTab } from './FinanceReportTab'
import { FurtherInformationTab } from './FurtherInformationTab'
import { RelationshipTab } from './RelationshipTab'
import { RiskTab } from './RiskTab'
import { ServicesTab } from './ServicesTab'
import { ShareholdersTab } from './ShareholdersTab'

/** The tabs after the general one. A page that scrolls is put into a scroller, the others hold their own list. */
const tabs: { title: string; Tab: ComponentType<CustomerKeys>; scrolls?: boolean }[] = [
  { title: 'Thông tin mối quan hệ', Tab: ShareholdersTab, scrolls: true },
  { title: 'Sản phẩm dịch vụ', Tab: ServicesTab },
  { title: 'Quản trị rủi ro', Tab: RiskTab },
  { title: 'Báo cáo tài chính', Tab: FinanceReportTab, scrolls: true },
  { title: 'Tình hình quan hệ tại Korvel', Tab: RelationshipTab, scrolls: true },
  { title: 'Tình hình quan hệ TCTD', Tab: CreditInstitutionsTab, scrolls: true },
  { title: 'Chiến dịch', Tab: BiddingTab },
  { title: 'Thông tin khai thác thêm', Tab: FurtherInformationTab },
]

export function CustomerDetail() {
  const { params = {} } = useRoute() as { params?: Partial<CustomerKeys> }
  const keys = { customerCode: '', branchCode: '', taxCode: '', identifiedNumber: '', ...params }
  const [current, setCurrent] = useState(0)
  return (
    <AppView style={styles.screen}>
      <PagedTabs
        current={current}
        onChange={setCurrent}
        tabs={tabs.map(({ title, Tab }) => ({ title, page: <Tab {...keys} /> }))}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: spacing.normal, backgroundColor: colors.clearBlue },
})
