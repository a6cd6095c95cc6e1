/*
 * Checks the date arithmetic behind the picker: which days a page covers, how a day adapts to
 * shorter months, and how limits apply to whole units as opposed to exact times.
 */
import { expect, test } from 'vitest'
import { dayjs } from '#/utils/dates'
import { addPages, clampDate, dateCells, isAllowed } from './dateCells'

const format = 'YYYY-MM-DD HH:mm'
/**
 * The first and last cells are enough to show where a page of consecutive days lies.
 */
const ends = (cells: dayjs.Dayjs[]) => [cells[0]?.format(format), cells.at(-1)?.format(format)]

// June 2026 needs no days before the 1st. November begins on a Sunday, so six October days precede
// it and the page starts on the 26th.
test.each([
  ['a month that begins on a Monday', '2026-06-17 09:30', ['2026-06-01 09:30', '2026-07-12 09:30']],
  ['a month that begins on a Sunday', '2026-11-30 09:30', ['2026-10-26 09:30', '2026-12-06 09:30']],
])('weeks run from Monday to Sunday: %s', (_, date, expected) => {
  expect(ends(dateCells('day', dayjs(date)))).toEqual(expected)
})

test('selecting another month or year keeps the day, or takes the last day of a shorter month', () => {
  // Index 1 is February. In the next check, the page of 2024 starts at 2020, so index 5 is 2025.
  expect(dateCells('month', dayjs('2025-01-31'))[1]?.format(format)).toBe('2025-02-28 00:00')
  expect(dateCells('year', dayjs('2024-02-29'))[5]?.format(format)).toBe('2025-02-28 00:00')
  expect(addPages('day', dayjs('2024-03-31'), -1).format(format)).toBe('2024-02-29 00:00')
})

test('the first and last allowed day can be selected, but not their hours outside the limits', () => {
  // JavaScript months count from 0, so 11 is December.
  const limits = { minimumDate: new Date(2026, 11, 28, 9, 30), maximumDate: new Date(2026, 11, 30, 17, 0) }
  const days = dateCells('day', dayjs('2026-12-29')).filter(cell => isAllowed('day', cell, limits))
  expect(days.map(day => day.date())).toEqual([28, 29, 30])
  expect(isAllowed('hour', dayjs('2026-12-28 08:59'), limits)).toBe(false)
  expect(isAllowed('hour', dayjs('2026-12-28 09:00'), limits)).toBe(true)
  // The hour cell 09:00 is allowed because its hour reaches past 09:30, and clamping then supplies
  // the exact minimum.
  expect(clampDate(dayjs('2026-12-28 09:00'), limits).format(format)).toBe('2026-12-28 09:30')
  expect(clampDate(dayjs('2027-01-01'), limits).format(format)).toBe('2026-12-30 17:00')
})
