import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { CardTitle } from '#/components/CardTitle'
import { SubTabPanel } from '#/components/SubTabPanel'
import { SubTabs } from '#/components/SubTabs'
import { translate } from '#/i18n/translate'
import { setFinanceReportCollection } from '#/screens/customer360/customerSlice'
import type { FinanceReportYearDTO, LeadFinanceReportDTO } from '#/screens/customer360/financeReportTypes'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { statements } from './statements'
import { checkEmptyFinanceReport, YearTable } from './YearTable'

type Props = {
  customerCode: string
  /** Screens ask different services for the same reports. */
  request: (customerCode: string) => Promise<FinanceReportYearDTO[]>
}

/** The yearly statements of a customer side by side. */
export function FinanceReports({ customerCode, request }: Props) {
  const dispatch = useAppDispatch()
  const { data: reports = [], ...load } = useLoad<FinanceReportYearDTO[] | LeadFinanceReportDTO[]>({
    key: ['financeReport', customerCode],
    load: async () => (await request(customerCode)) ?? [],
    cached: useAppSelector(state => state.customerState.financeReportCollection.listData[customerCode]),
    store: financeReport => dispatch(setFinanceReportCollection({ customerCode, financeReport })),
  })
  const isEmpty = checkEmptyFinanceReport(reports)
  return (
    <SubTabs
      tabs={Object.entries(statements).map(([text, lines]) => ({
        key: text,
        label: translate(text),
        panel: (
          <SubTabPanel {...load} isEmpty={isEmpty}>
            {!isEmpty && (
              <>
                <CardTitle title={translate(text)} />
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
