import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { statements } from '#/company/statements'
import { checkEmptyFinanceReport, type ReportLine, YearTable } from '#/company/YearTable'
import { CardTitle } from '#/components/CardTitle'
import { SubTabPanel } from '#/components/SubTabPanel'
import { SubTabs } from '#/components/SubTabs'
import { translate } from '#/i18n/translate'
import { customerApi } from '#/screens/customer360/customerApi'
import { setFinanceReportCollection } from '#/screens/customer360/customerSlice'
import type { FinanceReportYearDTO, LeadFinanceReportDTO } from '#/screens/customer360/financeReportTypes'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { formatDateTime } from '#/utils/dates'
import { displayData } from '#/utils/empty'

/** The yearly statements of a lead side by side. */
export function BusinessReportTab({ customerCode: taxCode }: { customerCode: string }) {
  const dispatch = useAppDispatch()
  // The cache also holds the reports of customers, by their codes.
  const key = `taxCode ${taxCode}`
  const { data = [], ...load } = useLoad<FinanceReportYearDTO[] | LeadFinanceReportDTO[]>({
    key: ['financeReport', key],
    load: async () => (await customerApi.financeReportKHNT(taxCode)) ?? [],
    enabled: taxCode !== '',
    cached: useAppSelector(state => state.customerState.financeReportCollection.listData[key]),
    store: financeReport => dispatch(setFinanceReportCollection({ customerCode: key, financeReport })),
  })
  const isEmpty = checkEmptyFinanceReport(data)
  const latest = data[0] && 'years' in data[0] ? data[0] : undefined
  const growth = latest?.grow ? `${latest.grow}%` : '---'
  const date = displayData(formatDateTime(latest?.data?.etlDt, 'DD/MM/YYYY'))
  return (
    <SubTabs
      style={styles.reports}
      tabs={tables.map(({ label, lines, hasGrowth }) => ({
        key: label,
        label: translate(label),
        panel: (
          <SubTabPanel {...load} isEmpty={isEmpty}>
            {!isEmpty && (
              <>
                <CardTitle
                  note={`Ngày dữ liệu: ${date} - Đơn vị tính: Đồng`}
                  title={hasGrowth ? `Tốc độ tăng trưởng: ${growth}` : ''}
                />
                <YearTable lines={lines} reports={data} />
              </>
            )}
          </SubTabPanel>
        ),
      }))}
    />
  )
}

const indirectCashFlow: ReportLine[] = [
  ['Lưu chuyển tiền tệ từ hoạt động sản xuất, kinh doanh', 'lctsxkdgt'],
  ['Lưu chuyển tiền tệ từ hoạt động đầu tư', 'lctdtgt'],
  ['Lưu chuyển tiền tệ từ hoạt động tài chính', 'lcttcgt'],
]

const tables: { label: string; lines: ReportLine[]; hasGrowth?: boolean }[] = [
  { label: 'business_result', lines: statements.business_result, hasGrowth: true },
  { label: 'asset_capital', lines: statements.asset_capital },
  { label: 'Lưu chuyển tiền tệ trực tiếp', lines: statements.cash_flow },
  { label: 'Lưu chuyển tiền tệ gián tiếp', lines: indirectCashFlow },
]

const styles = StyleSheet.create({ reports: { flex: 1 } })
