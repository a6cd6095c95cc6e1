/*
 * Shows two cards side by side: public facts about a business, with its tax status as a badge, and
 * what the bank knows about it. All values come from the `company` that is passed in, and nothing
 * is loaded here. The status text itself chooses the badge's color through a lookup table.
 */
import { StyleSheet } from 'react-native'
import { CompanyCard } from '#/company/CompanyCard'
import type { BasicInforDTO } from '#/company/data/contactListTypes'
import { TaxStatus } from '#/company/TaxStatus'
import { withUnit } from '#/company/withUnit'
import { AppView } from '#/components/basics/AppView'
import { colors, spacing } from '#/theme/tokens'
import { withCode } from '#/utils/withCode'

/**
 * `tabOn` is handed to both cards as `isOpen`, so they open and close together.
 */
type Props = { company: BasicInforDTO; tabOn: boolean }

/** Shows the basic data of a business, and the bank's own data about it. */
export function BasicInfor({ company, tabOn }: Props) {
  const { rmCode, rmName } = company
  // `||` replaces an empty string as well as a missing status, so the badge always has a text.
  const status = company.status || UNKNOWN
  // A status that the table doesn't know keeps its text and gets the red fallback color. The
  // manager's row has a value only if both code and name are filled, so half a pair is never
  // shown.
  return (
    <AppView style={styles.cards}>
      <CompanyCard
        badge={<TaxStatus color={statusColors[status] ?? '#FF1A12'} text={status} />}
        columns={[
          [
            { label: 'Tên doanh nghiệp', value: company.corpNm, lines: 0 },
            { label: 'Mã số Thuế', value: company.taxCode },
            { label: 'Ngày thành lập', value: company.esbtDt },
            { label: 'Loại hình DN', value: company.typeOfEnterprise },
            { label: 'Ngành nghề/ Lĩnh vực', value: company.industry },
            { label: 'Địa chỉ', value: company.address, lines: 2 },
            { label: 'Tổng số lao động cuối năm', value: withUnit(company.nbrOfEmp, 'người') },
            { label: 'Vốn điều lệ Việt Nam', value: withUnit(company.vnCapAmt, 'VNĐ') },
            { label: 'Vốn điều lệ nước ngoài', value: withUnit(company.frgCapAmt, 'VNĐ') },
            { label: 'Tổng vốn đầu tư ', value: withUnit(company.totalInvestCapAmt, 'VNĐ') },
          ],
        ]}
        isOpen={tabOn}
        style={styles.wide}
        title="Thông tin cơ bản"
      />
      <CompanyCard
        columns={[
          [
            { label: 'Code:' },
            { label: 'Cảnh báo sàng lọc:' },
            { label: 'Trạng thái:' },
            { label: 'RM quản lý:', value: rmCode && rmName && withCode(rmCode, rmName) },
            { label: 'Chi nhánh quản lý:', value: company.branchName },
            { label: 'Ngành nghề tại Korvel:', value: company.korvelIndustry, lines: 2 },
          ],
        ]}
        isOpen={tabOn}
        style={styles.narrow}
        title="Thông tin tại Korvel"
      />
    </AppView>
  )
}

/**
 * Serves both as the badge's text and as a key of `statusColors`, so a missing status is grey, not
 * red.
 */
const UNKNOWN = 'Không có thông tin'
const [active, paused, gone] = [colors.leadStatus, '#FAA21B', '#9B9B9B']

/**
 * Keys must equal the received status letter for letter, since the lookup is exact. That is why
 * two wordings of the same inactive status, with and without "đã", each have an entry.
 */
const statusColors: Record<string, string> = {
  'NNT đang hoạt động (đã được cấp GCN ĐKT)': active,
  'NNT đang hoạt động (được cấp thông báo MST)': active,
  'NNT tạm nghỉ kinh doanh có thời hạn': paused,
  'NNT đã chuyển sang tỉnh khác': paused,
  'NNT không hoạt động tại địa chỉ đã đăng ký': gone,
  'NNT không hoạt động tại địa chỉ đăng ký': gone,
  [UNKNOWN]: gone,
}

/**
 * After the gap is taken off, the first card gets two thirds of the width and the second one
 * third.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: spacing.normal },
  narrow: { flex: 1 },
  wide: { flex: 2 },
})
