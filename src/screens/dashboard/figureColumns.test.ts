/*
 * Checks the dates in the column titles where the previous day, month or year crosses a boundary.
 */
import { expect, test } from 'vitest'
import { figureColumns } from './figureColumns'

// March 31 minus one month is the last day of February, so the title says T02.
test.each([
  ['31/03/2026', 'Hôm trước(30/03)', 'Tháng trước(T02)', 'Năm trước(2025)'],
  ['01/01/2026', 'Hôm trước(31/12)', 'Tháng trước(T12)', 'Năm trước(2025)'],
  ['01/03/2024', 'Hôm trước(29/02)', 'Tháng trước(T02)', 'Năm trước(2023)'],
])('for figures of %s, the column titles contain the previous day, month and year', (date, ...titles) => {
  const rows = [{ CUSTOMER_ID: '1', CST_NM: '', D_SNAPSHOT_DT: date }]
  const columns = figureColumns(rows, { day: 'DD/MM', month: 'MM' })
  expect(columns.slice(1, 4).map(({ title }) => title)).toEqual(titles)
})
