/*
 * Lists the credit institutions where a company has loans, each with its debt group. Every row has
 * a `Loans` table as its panel, which shows the amounts in VND and USD by type of loan. The
 * institution's record already holds these amounts, so a panel needs no request of its own.
 */
import { useLoad } from '#/api/useLoad'
import type { CustomerCICDTO } from '#/company/data/creditTypes'
import { FigureTable } from '#/components/tables/FigureTable'
import { translate } from '#/i18n/translate'
import { parseNumberToString } from '#/utils/numbers'
import type { CreditSource } from './creditSource'
import { InstitutionTable } from './InstitutionTable'

export function LoanBalanceInfo({ source }: { source: CreditSource }) {
  const { data, ...load } = useLoad(source.credit)
  // While there is no data, the list falls back to an empty array, which `InstitutionTable` treats
  // as empty. If `datesCredit` is off, `date` is falsy and the title has no date.
  return (
    <InstitutionTable
      {...load}
      source={source}
      title={translate('loan_balance_info')}
      date={source.datesCredit && data?.dsnapShotDt}
      columns={[
        { title: translate('bank'), weight: 6 },
        { title: translate('type'), align: 'center' },
      ]}
      rows={(data?.customerCICDTOS ?? []).map(institution => ({
        label: institution.creditOrgName,
        figures: [`${translate('group')} ${parseNumberToString(institution.gprDebitLoan, 0)}`],
        panel: <Loans institution={institution} />,
      }))}
    />
  )
}

function Loans({ institution }: { institution: CustomerCICDTO }) {
  return (
    <FigureTable
      columns={[
        { title: translate('target_name'), weight: 3 },
        { title: translate('vnd_loan') },
        { title: translate('usd_loan') },
      ]}
      rows={lines.map(([text, vnd, usd]) => ({
        label: translate(text),
        figures: [parseNumberToString(institution[vnd], 2), parseNumberToString(institution[usd], 2)],
      }))}
    />
  )
}

/**
 * Each entry has a translation key, then the VND field, then the USD field, in the order of the
 * columns in `Loans`. "short_loan" reads `debtShortVnd` and `debtShortUsd`.
 */
const lines: [text: string, vnd: keyof CustomerCICDTO, usd: keyof CustomerCICDTO][] = [
  ['short_loan', 'debtShortVnd', 'debtShortUsd'],
  ['medium_loan', 'debtMediumLongVnd', 'debtMediumLongUsd'],
  ['other_loan', 'debtOtherVnd', 'debtOtherUsd'],
  ['other_bad_loan', 'debtBadVnd', 'debtBadUsd'],
  ['total_loan', 'totalLoanVND', 'totalLoanUSD'],
]
