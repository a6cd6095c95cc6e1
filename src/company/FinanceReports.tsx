import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { setFinanceReportCollection } from '#/company/data/customerSlice'
import type { FinanceReportYearDTO, LeadFinanceReportDTO } from '#/company/data/financeReportTypes'
import { CardTitle } from '#/components/cards/CardTitle'
import { SubTabPanel } from '#/components/tabs/SubTabPanel'
import { SubTabs } from '#/components/tabs/SubTabs'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { statements } from './statements'
import { checkEmptyFinanceReport, type ReportLine, type YearReport, YearTable } from './YearTable'

type Props = {
  /** What the cache knows the reports by; without it there are none. */
  customerCode: string
  /** Screens ask different services for the same reports. */
  request: (customerCode: string) => Promise<FinanceReportYearDTO[] | LeadFinanceReportDTO[]>
  /** The lines of each statement by its name. */
  tables?: Record<string, ReportLine[]>
  /** What stands over a statement in place of its name. */
  heading?: (name: string, reports: YearReport[]) => { title: string; note: string }
}

/** The yearly statements of a customer or a lead side by side. */
export function FinanceReports({ customerCode, request, tables = statements, heading }: Props) {
  const dispatch = useAppDispatch()
  const { data: reports = [], ...load } = useLoad({
    key: ['financeReport', customerCode],
    load: () => request(customerCode),
    enabled: customerCode !== '',
    cached: useAppSelector(state => state.customerState.financeReportCollection.listData[customerCode]),
    store: financeReport => dispatch(setFinanceReportCollection({ customerCode, financeReport })),
  })
  const isEmpty = checkEmptyFinanceReport(reports)
  return (
    <SubTabs
      tabs={Object.entries(tables).map(([name, lines]) => ({
        key: name,
        label: translate(name),
        panel: (
          <SubTabPanel {...load} isEmpty={isEmpty} scrollsInside>
            {!isEmpty && (
              <>
                <CardTitle title={translate(name)} {...heading?.(name, reports)} />
                <YearTable reports={reports} lines={lines} />
              </>
            )}
          </SubTabPanel>
        ),
      }))}
      style={styles.reports}
    />
  )
}

const styles = StyleSheet.create({ reports: { flex: 1 } })
