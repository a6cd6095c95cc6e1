/*
 * Lists what a company owes each credit institution on cards, bonds and commitments, followed by a
 * total. The rows are flat: the label is a running number, and the institution's name is the first
 * figure. `columns`, the rows and the total must all keep the same order, because cells are
 * matched to headings by position.
 */
import { useLoad } from '#/api/useLoad'
import type { CustomerCICDTO } from '#/company/data/creditTypes'
import type { FigureColumn } from '#/components/tables/FigureTable'
import { translate } from '#/i18n/translate'
import { convertString, displayData } from '#/utils/empty'
import { parseNumberToString } from '#/utils/numbers'
import type { CreditSource } from './creditSource'
import { InstitutionTable } from './InstitutionTable'

/**
 * Table of a company's credit card debts, bonds and off-balance-sheet commitments at other credit
 * institutions.
 */
export function OtherDutyInfo({ source }: { source: CreditSource }) {
  // Add "duties" to the key, so that this panel doesn't share the loan panel's request.
  const { data, ...load } = useLoad({ ...source.credit, key: [...source.credit.key, 'duties'] })
  // The totals come from the response and aren't added up here, so they don't change when
  // institutions are filtered out below.
  const { totalCardAmt = 0, totalBondAmt = 0, totalCommtAmt = 0 } = data ?? {}
  const all = data?.customerCICDTOS ?? []
  // Filtering comes before numbering, so the visible rows count 1, 2, 3 without gaps.
  const institutions = source.hidesEmptyDuties ? all.filter(hasDuties) : all
  const rows = institutions.map(({ creditOrgName, gprDebitLoan, cardAmt, bondAmt, commtAmt }, index) => ({
    label: String(index + 1),
    figures: [
      creditOrgName,
      `${translate('group')} ${convertString(gprDebitLoan)}`,
      ...[cardAmt, bondAmt, commtAmt].map(formatAmount),
    ],
  }))
  // The empty label and the empty second figure fill the number and type columns, which keeps the
  // three totals below their headings.
  const total = {
    label: '',
    figures: [translate('total'), '', ...[totalCardAmt, totalBondAmt, totalCommtAmt].map(formatAmount)],
    bold: true,
  }
  return (
    <InstitutionTable
      {...load}
      source={source}
      title={translate('other_duty_info')}
      date={source.datesCredit && data?.dsnapShotDt}
      columns={columns()}
      rows={rows.length > 0 ? [...rows, total] : []}
      onRefresh={source.credit.enabled === false ? undefined : load.retryPress}
    />
  )
}

/**
 * A function instead of a constant, so that `translate` runs on each render and not once when the
 * module loads.
 */
function columns(): FigureColumn[] {
  return [
    { title: translate('index') },
    { title: translate('bank'), weight: 9, align: 'left' },
    { title: translate('type'), weight: 2, align: 'left' },
    { title: translate('card_amt_header'), weight: 2 },
    // These two keys are swapped: `comm_amt_header` means bonds, `bond_amt_header` means commitments.
    { title: translate('comm_amt_header'), weight: 3 },
    { title: translate('bond_amt_header'), weight: 3 },
  ]
}

function formatAmount(amount: unknown) {
  return displayData(parseNumberToString(amount, 2))
}

/**
 * Amounts of 0, 0 and 0 hide the institution, while 0, 5 and 0 keep it. The comparison is strict,
 * so only the number 0 counts as no duty.
 */
function hasDuties({ cardAmt, bondAmt, commtAmt }: CustomerCICDTO) {
  return cardAmt !== 0 || bondAmt !== 0 || commtAmt !== 0
}
