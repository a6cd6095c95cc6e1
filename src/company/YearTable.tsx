import type {
  FinanceReportYearDTO,
  LeadFinanceReportDTO,
  LeadReportDTO,
} from '#/company/data/financeReportTypes'
import { FigureTable } from '#/components/tables/FigureTable'
import { translate } from '#/i18n/translate'
import { checkNullOrEmpty } from '#/utils/empty'
import { parseNumberToString } from '#/utils/numbers'

/** Yearly financial report of a customer or a lead. */
export type YearReport = FinanceReportYearDTO | LeadFinanceReportDTO

export type ReportLine = [label: string, field: keyof LeadReportDTO]

/**
 * Table of a financial statement for up to four years. The first report in `reports` is in the rightmost
 * column.
 */
export function YearTable({ reports, lines }: { reports: YearReport[]; lines: ReportLine[] }) {
  const years = [3, 2, 1, 0].map(index => reports[index] && yearOf(reports[index]))
  const columns = years.map(year => ({ title: `${translate('year_camel')} ${year ?? ''}`.trimEnd() }))
  // If there are several reports for a year, the first one counts.
  const figures = years.map(year => figuresOf(reports.find(report => yearOf(report) === year)))
  return (
    <FigureTable
      columns={[{ title: translate('target'), weight: 3 }, ...columns]}
      rows={lines.map(([label, field]) => ({
        label,
        figures: figures.map(report => parseNumberToString(report?.[field], 2)),
      }))}
      scrolls
    />
  )
}

export function checkEmptyFinanceReport(reports: YearReport[]) {
  return reports.every(report =>
    checkNullOrEmpty('years' in report ? report.data : report.listFinanceReportDTO),
  )
}

function yearOf(report: YearReport) {
  return 'years' in report ? report.years : report.year
}

function figuresOf(report: YearReport | undefined): LeadReportDTO | null | undefined {
  if (!report) return
  return 'years' in report ? report.data : report.listFinanceReportDTO?.[0]
}
