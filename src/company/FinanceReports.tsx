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
  /** Identifies the customer or lead. Passed to `request`, and used as the key in the cache of reports. */
  customerCode: string
  /** Loads the reports. Each screen uses a different endpoint. */
  request: (customerCode: string) => Promise<FinanceReportYearDTO[] | LeadFinanceReportDTO[]>
  /** Maps the name of each financial statement to its rows. */
  tables?: Record<string, ReportLine[]>
  /** Returns the title and the note above the table of a financial statement. */
  heading?: (name: string, reports: YearReport[]) => { title: string; note: string }
}

/** Tabs with the yearly financial statements of a customer or a lead. */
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
