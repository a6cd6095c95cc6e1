import { AppConstants } from '#/utils/constants'
import type { InterestRateRow } from './interestApi'

type RateField =
  'dailyRate' | 'ltsRate' | 'lttRate' | 'lhtRate' | 'lkqRate' | 'lnnRate' | 'lhnRate' | 'interestRate'

export type InterestTableRow = { term: string } & Partial<Record<RateField, string | null>>

export type InterestTable = { data: InterestTableRow[]; lastUpdate: string }

type Family = {
  /** Stands in the value of each product of the family. */
  key: string
  /** The field that each series of rates fills. */
  series: [id: string, field: RateField][]
  /** The keys of the titles, and what stands below them. */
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

/** The server's flat list as a table of the product's own kind. */
export function interestTable(product: string, answer: InterestRateRow[]): InterestTable {
  const rates = answer.flatMap(({ id, term, interestRate }) =>
    id !== 'DATE' && term ? { id, term, interestRate } : [],
  )
  const family = familyOf(product)
  const rows = withoutZeros(rates)
  return {
    data: inOrder(family ? merge(family, rows) : rows),
    lastUpdate: answer.find(({ id }) => id === 'DATE')?.date?.replaceAll('-', '/') ?? '',
  }
}

type Rate = { id: string; term: string; interestRate?: string | null }

/** "01M" is "1M", and counts over a "1M" of the same series. */
function withoutZeros(rates: Rate[]) {
  const hasZero = ({ term }: Rate) => term.startsWith('0')
  const mended = rates.filter(hasZero).map(rate => ({ ...rate, term: rate.term.slice(1) }))
  return [...rates.filter(rate => !hasZero(rate)), ...mended]
}

/** One row a term, with the rates of all series. */
function merge({ series }: Family, rates: Rate[]) {
  const rows = new Map<string, InterestTableRow>()
  for (const [id, field] of series) {
    for (const { term, interestRate } of rates.filter(rate => rate.id === id)) {
      rows.set(term, { ...rows.get(term), term, [field]: interestRate })
    }
  }
  return [...rows.values()]
}

/** Days, then months, then all other terms; a row of none of them is left out. */
function inOrder(rows: InterestTableRow[]) {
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
