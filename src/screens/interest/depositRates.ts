import { AppConstants } from '#/utils/constants'
import type { InterestRateRow } from './interestApi'

type RateField =
  'dailyRate' | 'ltsRate' | 'lttRate' | 'lhtRate' | 'lkqRate' | 'lnnRate' | 'lhnRate' | 'interestRate'

export type InterestTableRow = { term: string } & Partial<Record<RateField, string | null>>

export type InterestTable = { data: InterestTableRow[]; lastUpdate: string }

/** Deposit products that have the same kinds of interest rates. */
type Family = {
  /** Text that identifies the products of this family. It occurs in the `value` of each product. */
  key: string
  /** Interest rates, each with its ID on the server and its field in the table row. */
  series: [id: string, field: RateField][]
  /** Translation key of each column's title, and the field that the column shows. */
  columns: [title: string, field: RateField][]
}

const { BUSINESS_SAVING, RECURRING_BUSINESS_SAVING, DIGITAL_INVESTMENT } = AppConstants.INTEREST_RATE_KEYPI

const paidOnce: Family['columns'] = [
  ['daily_interest_rate', 'dailyRate'],
  ['interest_paid_later', 'ltsRate'],
  ['prepaid_interest', 'lttRate'],
]
const paidRegularly: Family['columns'] = [
  ['monthly', 'lhtRate'],
  ['quarter', 'lkqRate'],
  ['semiannual', 'lnnRate'],
  ['annual', 'lhnRate'],
]

const families: Family[] = [
  {
    key: BUSINESS_SAVING,
    series: [
      ['04', 'ltsRate'],
      ['LTTSME.', 'lttRate'],
    ],
    columns: paidOnce,
  },
  {
    key: RECURRING_BUSINESS_SAVING,
    series: [
      ['41', 'lhtRate'],
      ['42', 'lkqRate'],
      ['43', 'lnnRate'],
      ['44', 'lhnRate'],
    ],
    columns: paidRegularly,
  },
  {
    key: DIGITAL_INVESTMENT,
    series: [
      ['63', 'dailyRate'],
      ['62', 'ltsRate'],
      ['EB.LD6.', 'lttRate'],
      ['45', 'lhtRate'],
      ['46', 'lkqRate'],
      ['47', 'lnnRate'],
      ['48', 'lhnRate'],
    ],
    columns: [...paidOnce, ...paidRegularly],
  },
]

const familyOf = (product: string) => families.find(({ key }) => product.includes(key))

export function rateColumns(product: string): Family['columns'] {
  return familyOf(product)?.columns ?? [['interest_percent', 'interestRate']]
}

/** Converts the server's list of interest rates to a table. */
export function toInterestTable(product: string, response: InterestRateRow[]): InterestTable {
  const rates = response.flatMap(({ id, term, interestRate }) =>
    id !== 'DATE' && term ? { id, term, interestRate } : [],
  )
  const family = familyOf(product)
  const rows = dropLeadingZeros(rates)
  return {
    data: sortByTerm(family ? combineSeries(family, rows) : rows),
    lastUpdate: response.find(({ id }) => id === 'DATE')?.date?.replaceAll('-', '/') ?? '',
  }
}

type Rate = { id: string; term: string; interestRate?: string | null }

/**
 * Changes the deposit term "01M" to "1M". If the server sends rates for both, the one for "01M" goes last, so
 * that `combineSeries` uses it.
 */
function dropLeadingZeros(rates: Rate[]) {
  const hasZero = ({ term }: Rate) => term.startsWith('0')
  const shortened = rates.filter(hasZero).map(rate => ({ ...rate, term: rate.term.slice(1) }))
  return [...rates.filter(rate => !hasZero(rate)), ...shortened]
}

/** Returns one table row for each deposit term, with its interest rates. */
function combineSeries({ series }: Family, rates: Rate[]) {
  const rows = new Map<string, InterestTableRow>()
  for (const [id, field] of series) {
    for (const { term, interestRate } of rates.filter(rate => rate.id === id)) {
      rows.set(term, { ...rows.get(term), term, [field]: interestRate })
    }
  }
  return [...rows.values()]
}

/** Sorts the rows by term: first days ("14D"), then months ("3M"), then the row for all other terms ("R"). */
function sortByTerm(rows: InterestTableRow[]) {
  const of = (unit: string) => rows.filter(({ term }) => term.includes(unit))
  return [...of('D').sort(byLength), ...of('M').sort(byLength), ...of('R')]
}

function byLength(a: InterestTableRow, b: InterestTableRow) {
  return lengthOf(a) - lengthOf(b)
}

function lengthOf({ term }: InterestTableRow) {
  const length = Number.parseInt(term.replace(/^[DM]+/, ''), 10)
  return Number.isNaN(length) ? Number.MAX_SAFE_INTEGER : length
}
