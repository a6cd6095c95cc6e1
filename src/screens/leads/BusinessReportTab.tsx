/*
 * Sets up the shared `FinanceReports` for a lead by giving it the request, the tables and a
 * function for their headings. Most tables reuse the common `statements`, and just the indirect
 * cash flow is listed here.
 */
import { customerApi } from '#/company/data/customerApi'
import { FinanceReports } from '#/company/FinanceReports'
import { statements } from '#/company/statements'
import type { ReportLine, YearReport } from '#/company/YearTable'
import { formatMoment } from '#/utils/dates'
import { displayData } from '#/utils/empty'

/** Yearly financial statements of a lead. They are loaded by tax code. */
export function BusinessReportTab({ customerCode: taxCode }: { customerCode: string }) {
  return (
    <FinanceReports
      // The prefix keeps a lead's tax code from matching a customer code in the cache.
      customerCode={taxCode && `taxCode ${taxCode}`}
      heading={headingOf}
      request={() => customerApi.financeReportKHNT(taxCode)}
      tables={tables}
    />
  )
}

/**
 * Treats the first report as the latest, provided that it has `years`. A growth of 12 is shown as
 * "12%", a missing one as "---". The growth appears only above "business_result", so that key must
 * stay the same here and in `tables`, while the note is the same for each table.
 */
function headingOf(name: string, [first]: YearReport[]) {
  const latest = first && 'years' in first ? first : undefined
  const growth = latest?.grow ? `${latest.grow}%` : '---'
  const date = displayData(formatMoment(latest?.data?.etlDt, 'DD/MM/YYYY'))
  return {
    title: name === 'business_result' ? `Tốc độ tăng trưởng: ${growth}` : '',
    note: `Ngày dữ liệu: ${date} - Đơn vị tính: Đồng`,
  }
}

const tables: Record<string, ReportLine[]> = {
  business_result: statements.business_result,
  asset_capital: statements.asset_capital,
  'Lưu chuyển tiền tệ trực tiếp': statements.cash_flow,
  'Lưu chuyển tiền tệ gián tiếp': [
    ['Lưu chuyển tiền tệ từ hoạt động sản xuất, kinh doanh', 'lctsxkdgt'],
    ['Lưu chuyển tiền tệ từ hoạt động đầu tư', 'lctdtgt'],
    ['Lưu chuyển tiền tệ từ hoạt động tài chính', 'lcttcgt'],
  ],
}
