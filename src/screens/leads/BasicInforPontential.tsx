/*
 * Shows what is known about a lead in two cards side by side: the company's own details, and how
 * the lead is managed, for example by which RM and branch. The data comes in through props, except
 * for the list of organisation types, which is looked up in the common data to replace a code with
 * its name. Nothing can be edited here.
 */
import { StyleSheet } from 'react-native'
import { CompanyCard } from '#/company/CompanyCard'
import type { TurnoverDTO } from '#/company/data/customerDetailTypes'
import { TaxStatus } from '#/company/TaxStatus'
import { withUnit } from '#/company/withUnit'
import { AppView } from '#/components/basics/AppView'
import { DetailColumns } from '#/components/cards/GeneralDetailItem'
import { useCommon } from '#/session/AppCommonProvider'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { getStreet } from './leadForm'
import type { LeadDTO } from './leadTypes'

/**
 * `status` and `turnover` are separate from `data` and may be undefined, so the cards have to
 * render without them.
 */
type Props = {
  data: LeadDTO
  /** Status of the company at the tax office. */
  status: string | null | undefined
  /** The lead's import and export turnover of last year. */
  turnover: TurnoverDTO | undefined
  /** If true, the `CompanyCard`s are expanded. */
  tabOn: boolean
}

/** Two `CompanyCard`s with information about a lead. */
export function BasicInforPontential({ data, status, turnover, tabOn }: Props) {
  const types = useCommon().listCommonByCode(AppConstants.COMMON_CODE.LEAD_ORG_TYPE)
  const typeCode = convertString(data.typeOfBusiness)
  // The type's code is shown if the list isn't there or has no entry for it. It was converted to a
  // string above so that it can be compared with the codes of the list.
  const type = types?.find(({ code }) => code === typeCode)?.name ?? typeCode
  // `tabOn` goes to both cards, so they open and close together. `!!status` turns an empty status
  // into false, because React Native can't render a bare string outside a text element.
  return (
    <AppView style={styles.cards}>
      <CompanyCard
        badge={!!status && <TaxStatus text={status} />}
        columns={[
          [
            { label: 'Tên doanh nghiệp', value: data.fullName, lines: 0, isWide: true },
            { label: 'Mã số Thuế', value: data.taxCode, isWide: true },
          ],
        ]}
        isOpen={tabOn}
        style={styles.own}
        title="Thông tin cơ bản"
      >
        <DetailColumns
          columns={[
            [{ label: 'Ngày thành lập', value: data.dateOfBirth }],
            [{ label: 'Loại hình DN', value: type }],
          ]}
        />
        <DetailColumns
          columns={[
            [
              { label: 'Ngành nghề/ Lĩnh vực', value: data.industryOther, isWide: true },
              { label: 'Địa chỉ', value: addressOf(data), lines: 2, isWide: true },
            ],
          ]}
        />
        <DetailColumns
          columns={[
            [
              { label: 'Tổng số lao động cuối năm', value: withUnit(data.numberOfEmployees, 'người') },
              { label: 'Vốn điều lệ Việt Nam', value: withUnit(data.vnCapAmt, 'VNĐ') },
              { label: 'Vốn điều lệ nước ngoài', value: withUnit(data.frgCapAmt, 'VNĐ') },
              { label: 'Tổng vốn đầu tư ', value: withUnit(data.totalInvestCapAmt, 'VNĐ') },
            ],
            [
              { label: 'Doanh số XNK (TCHQ) ', value: withUnit(turnover?.totalTvrAmt, 'USD', 10) },
              { label: 'Doanh số xuất khẩu ', value: withUnit(turnover?.exportTvrAmt, 'USD', 10) },
              { label: 'Doanh số nhập khẩu ', value: withUnit(turnover?.importTvrAmt, 'USD', 10) },
            ],
          ]}
        />
      </CompanyCard>
      <CompanyCard
        columns={[
          [
            { label: 'Code:' },
            { label: 'Cảnh báo sàng lọc:', value: data.result, lines: 0 },
            { label: 'Trạng thái:' },
            { label: 'RM quản lý:', value: data.rmCode },
            { label: 'Chi nhánh quản lý:', value: data.branchCode },
            { label: 'Ngành nghề tại Korvel:', value: data.industry, lines: 2 },
            { label: 'Nguồn khách hàng:', value: data.sourceLead },
          ],
        ]}
        isOpen={tabOn}
        style={styles.bank}
        title="Thông tin tại Korvel"
      />
    </AppView>
  )
}

/**
 * Puts the street before the ward, district and city: street "A" with "B", "C" and "D" becomes "A,
 * B - C - D". The names are trimmed first, so a name of spaces counts as blank. If the three names
 * are blank, the street is returned alone, without a trailing comma. The names are also left out
 * if there is no street.
 */
function addressOf(lead: LeadDTO) {
  const names = [lead.wardNm, lead.districtNm, lead.townCityNm].map(name => convertString(name).trim())
  const street = getStreet(lead)
  return street && names.some(Boolean) ? `${street}, ${names.join(' - ')}` : street
}

/**
 * The flex values split the row 2 to 1, so the company's own details get about two thirds of the
 * width.
 */
const styles = StyleSheet.create({
  bank: { flex: 1 },
  cards: { flexDirection: 'row', gap: spacing.normal },
  own: { flex: 2 },
})
