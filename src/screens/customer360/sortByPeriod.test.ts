/*
 * Fixes the clock on chosen days and checks the result for the rows in both orders. On March 31
 * the previous month has no such day; in January and February, December is also one of the two
 * previous months.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { sortByPeriod } from './sortByPeriod'

afterEach(() => vi.useRealTimers())

test.each([
  ['2026-05-15', ['12/2025', '03/2026', '04/2026']],
  ['2026-03-31', ['12/2025', '01/2026', '02/2026']],
  ['2026-02-01', ['12/2025', '12/2025', '01/2026']],
  ['2026-01-31', ['12/2025', '11/2025', '12/2025']],
])('on %s the rows of last December and of the two previous months are returned', (today, columns) => {
  vi.useFakeTimers({ now: new Date(`${today}T12:00`) })
  // The Set leaves one row per month, so a month expected twice must come from the same row.
  const rows = [...new Set(columns)].map(month => ({ transactionDateFormat: month }))
  expect(sortByPeriod(rows).map(row => row?.transactionDateFormat)).toEqual(columns)
  expect(sortByPeriod([...rows].reverse()).map(row => row?.transactionDateFormat)).toEqual(columns)
})
