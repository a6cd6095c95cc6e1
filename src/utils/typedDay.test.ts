/*
 * Checks both directions of a typed date: which text is shown for the typed characters, and which
 * day a finished text stands for.
 */
import { expect, test } from 'vitest'
import { maskDay, readDay } from './typedDay'

test.each([
  ['12', '12'],
  ['123', '12/3'],
  ['12/', '12'],
  ['05/11/2026', '05/11/2026'],
  ['05/11/20269', '05/11/2026'],
  ['0511 20269', '05/11/2026'],
  ['0/11/2026', '0/11/2026'],
  ['0127/11/2026', '0127/11/2026'],
  ['0/11', '0/11'],
])('%s is shown as %s', (typed, shown) => {
  expect(maskDay(typed)).toBe(shown)
})

// `Date` counts months from 0, so 1 is February. 2024 is a leap year and 2025 isn't, so only the
// first 29 February exists.
test.each([
  [' 29/02/2024 ', new Date(2024, 1, 29)],
  ['29/02/2025', undefined],
  ['01/11/20', undefined],
  ['0127/11/2026', undefined],
  ['', undefined],
])('%j means %o', (typed, day) => {
  expect(readDay(typed)).toEqual(day)
})
