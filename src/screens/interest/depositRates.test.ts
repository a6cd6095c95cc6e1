/*
 * Checks how server rows become table rows: rates merged by term, terms put in order, leading
 * zeros dropped, and the fallback for unknown products. The helper `rates` builds the server rows
 * for one ID from an object of terms and rates.
 */
import { expect, test } from 'vitest'
import { rateColumns, toInterestTable } from './depositRates'

const rates = (id: string, terms: Record<string, string>) =>
  Object.entries(terms).map(([term, interestRate]) => ({ id, term, interestRate }))

test('all kinds of interest rates for a term share one row, and days come before months', () => {
  const { data, lastUpdate } = toInterestTable('[04,LTTSME.]', [
    { id: 'DATE', date: '01-12-2026' },
    ...rates('04', { '12M': '5.1', '01M': '3.1', '14D': '0.5', R: '1', '3M': '4' }),
    ...rates('LTTSME.', { '12M': '4.9', '7D': '0.4', Q: '9' }),
    ...rates('41', { '1M': '9' }),
  ])
  expect(lastUpdate).toBe('01/12/2026')
  // "12M" joins 5.1 from "04" with 4.9 from "LTTSME.". The term "Q" is dropped because it contains
  // none of "D", "M" and "R", and ID "41" because it isn't a series of this product.
  expect(data).toEqual([
    { term: '7D', lttRate: '0.4' },
    { term: '14D', ltsRate: '0.5' },
    { term: '1M', ltsRate: '3.1' },
    { term: '3M', ltsRate: '4' },
    { term: '12M', ltsRate: '5.1', lttRate: '4.9' },
    { term: 'R', ltsRate: '1' },
  ])
})

test('the rate of the term "01M" replaces the rate of "1M"', () => {
  // "01M" comes first here, so simply letting the last row win would give 1 instead of 2.
  const response = [...rates('41', { '01M': '2' }), ...rates('41', { '1M': '1' })]
  expect(toInterestTable('41,42,43,44', response).data).toEqual([{ term: '1M', lhtRate: '2' }])
})

// Both rows have the term "6M", yet neither replaces the other, because rows are only merged for a
// known family.
test('a product outside the known families keeps all rows, in a single column', () => {
  const response = [...rates('01', { '6M': '3' }), ...rates('02', { '6M': '4' })]
  expect(toInterestTable('[01,02]', response).data.map(({ interestRate }) => interestRate)).toEqual([
    '3',
    '4',
  ])
  expect(rateColumns('[01,02]')).toEqual([['interest_percent', 'interestRate']])
})
