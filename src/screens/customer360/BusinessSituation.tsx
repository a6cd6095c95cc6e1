import type { BusinessSituationRowDTO } from '#/company/data/businessSituationTypes'
import { SituationTable } from '#/company/SituationTable'
import type { LoadState } from '#/components/tabs/SubTabPanel'
import { translate } from '#/i18n/translate'
import { parseNumberToString } from '#/utils/numbers'
import { sortByPeriod } from './sortByPeriod'

type Props = LoadState & { data: BusinessSituationRowDTO[] | undefined }

/** Table of the customer's loans, deposits and other business with the bank. */
export function BusinessSituation({ data = [], ...load }: Props) {
  const periods = sortByPeriod(data)
  return (
    <SituationTable
      {...load}
      title={translate('business_situation')}
      rows={
        data.length > 0
          ? sections.map(({ title, lines, isText }) => ({
              label: title,
              rows: lines.map(([label, field]) => ({
                label,
                figures: periods.map(month =>
                  isText ? month?.[field] : parseNumberToString(month?.[field], 2),
                ),
              })),
            }))
          : []
      }
    />
  )
}

const sections: { title: string; isText?: boolean; lines: [string, keyof BusinessSituationRowDTO][] }[] = [
  {
    title: 'A. KHÁCH HÀNG',
    isText: true,
    lines: [
      ['Trạng thái Khách hàng', 'cstStatus'],
      ['Đối tượng Khách hàng', 'cstTarget'],
    ],
  },
  {
    title: 'B. DƯ NỢ',
    lines: [
      ['Dư nợ trung-dài hạn bình quân (VND)', 'mdlLoanAmt'],
      ['Dư nợ ngắn hạn bình quân (VND)', 'shrLoanAmt'],
      ['Hạn mức tín dụng (VND)', 'limitAmt'],
      ['Tỷ lệ khai thác hạn mức tín dụng (%)', 'limitRate'],
      ['Nim cho vay trung-dài hạn BQ(%)', 'mdlNim'],
      ['Nim cho vay ngắn hạn BQ(%)', 'shrNim'],
    ],
  },
  {
    title: 'C. HUY ĐỘNG',
    lines: [
      ['Dư tiền gửi CKH bình quân (VND)', 'depAmt'],
      ['Dư CASA bình quân (VND)', 'casaAmt'],
      ['Tỷ trọng CASA/tổng HĐV (VND)', 'casaPct'],
    ],
  },
  {
    title: 'D. BẢO LÃNH',
    lines: [
      ['Dư bảo lãnh bình quân (VND)', 'grtAmtYtd'],
      ['Hạn mức bảo lãnh (VND)', 'grtLmt'],
      ['Tỷ lệ khai thác hạn mức bảo lãnh (%)', 'grtRate'],
      ['Doanh số bảo lãnh bình quân/tháng (VND)', 'grtAmtMtd'],
    ],
  },
  { title: 'E. TÀI TRỢ THƯƠNG MẠI', lines: [['Doanh số TTQT (USD)', 'tfAmt']] },
  {
    title: 'F. SẢN PHẨM DỊCH VỤ',
    lines: [
      ['Số lượng sản phẩm cấp 4 sử dụng (VND)', 'nbrPd'],
      ['Tần suất giao dịch chuyển tiền đi (VND)', 'nbrTxnDep'],
    ],
  },
]
