/*
 * Turns a customer's figures for three periods into the labelled sections of one table. The
 * figures arrive as a prop, and their presence starts a second request for the customer's
 * classification. Section A repeats plain texts across the columns, while the other sections take
 * their figures from the periods by field name.
 */
import { useLoad } from '#/api/useLoad'
import type { CustomerSituationDTO, CustomerSituationPeriodDTO } from '#/company/data/businessSituationTypes'
import { customerApi } from '#/company/data/customerApi'
import { rowsByPeriod } from '#/company/periods'
import { SituationTable } from '#/company/SituationTable'
import type { LoadState } from '#/components/tabs/SubTabPanel'
import { translate } from '#/i18n/translate'
import { checkNullOrEmpty } from '#/utils/empty'

/**
 * The loading state comes from the parent and describes the request for `data`. It is passed on to
 * the table unchanged.
 */
type Props = LoadState & {
  customerCode: string
  status?: string | null
  data: CustomerSituationDTO | undefined
}

/** Table of a customer's business with the bank, by product group and period. */
export function BusinessSituation({ customerCode, status, data, ...load }: Props) {
  const isEmpty = checkNullOrEmpty(data)
  // Waits until there are figures, since without them the table has no rows to show the
  // classification in. The customer code in the key keeps the results of different customers
  // apart.
  const classification = useLoad({
    key: ['classification', customerCode],
    load: () => customerApi.getCustomerClassification(customerCode),
    enabled: !isEmpty,
  })
  // If there is no data, all three periods are undefined, and the rows built from them are
  // discarded below.
  const { dataY1, dataT2, dataT1 } = data ?? {}
  const customer = {
    label: 'A. KHÁCH HÀNG',
    rows: [
      { label: 'Trạng thái Khách hàng', figures: repeatInAllColumns(status) },
      { label: 'Đối tượng Khách hàng', figures: repeatInAllColumns(classification.data) },
    ],
  }
  // The order of the periods in this array sets the order of the columns: `dataY1`, `dataT2`,
  // `dataT1`.
  const products = sections.map(({ label, lines }) => ({
    label,
    rows: rowsByPeriod([dataY1, dataT2, dataT1], lines),
  }))
  // An empty list replaces even section A, so a customer's status alone never fills the table.
  // `load` is spread first, so the props named after it take precedence.
  return (
    <SituationTable
      {...load}
      rows={isEmpty ? [] : [customer, ...products]}
      situation={data}
      title={translate('business_situation')}
    />
  )
}

/**
 * One copy for each of the three periods, so that the row has as many figures as the product rows.
 */
const repeatInAllColumns = (text: string | null | undefined) => [text, text, text]

/**
 * Sections and lines appear in the order written here. `keyof` makes the compiler reject a field
 * that the period type lacks, so misspelled field names must stay as the type spells them.
 */
const sections: { label: string; lines: [label: string, field: keyof CustomerSituationPeriodDTO][] }[] = [
  {
    label: 'B. DƯ NỢ',
    lines: [
      ['Dư nợ trung-dài hạn bình quân', 'argtLoanMedmLongAmtLcyYtd'],
      ['Dư nợ ngắn hạn bình quân', 'argtLoanShrAmtLcyYtd'],
      ['Hạn mức tín dụng', 'limitAmt'],
      ['Tỷ lệ khai thác hạn mức tín dụng (%)', 'limitRate'],
      ['Nim cho vay trung-dài hạn BQ(%)', 'nimBQTHD'],
      ['Nim cho vay ngắn hạn BQ(%)', 'nimBQNH'],
    ],
  },
  {
    label: 'C. HUY ĐỘNG',
    lines: [
      ['Dư tiền gửi CKH bình quân', 'argtDepoAmtLcyYtd'],
      ['Dư CASA bình quân', 'argtCasaAmtLcyYtd'],
      ['Tỷ trọng CASA/tổng HĐV', 'rateArgt'],
    ],
  },
  {
    label: 'D. BẢO LÃNH',
    lines: [
      ['Dư bảo lãnh bình quân', 'argtGuaranteeAmtLcyYtd'],
      ['Hạn mức bảo lãnh', 'guaranteeLimitAmt'],
      ['Tỷ lệ khai thác hạn mức bảo lãnh (%)', 'guamanteeLimitRate'],
      ['Doanh số bảo lãnh bình quân/tháng', 'argtGuaranteeAmtLcyMtd'],
    ],
  },
  { label: 'E. TÀI TRỢ THƯƠNG MẠI', lines: [['Doanh số TTQT', 'argtRevenueTfAmtLcyYtd']] },
  {
    label: 'F. SẢN PHẨM DỊCH VỤ',
    lines: [
      ['Số lượng sản phẩm cấp 4 sử dụng', 'nbrOfPrdLvl4'],
      ['Tần suất giao dịch chuyển tiền đi', 'frequencyOfRemTransactions'],
    ],
  },
]
