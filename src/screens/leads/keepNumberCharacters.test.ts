import { expect, test } from 'vitest'
import { finishedFigure } from '#/utils/numbers'
import { keepNumberCharacters } from './keepNumberCharacters'

test.each([
  ['1,500.5', '1,500.5', '1500.5'],
  ['-2 500 tr', '-2500', '-2500'],
  ['12.', '12.', '12'],
  ['1.234.', '1.234.', '1.234'],
  ['1.234.567', '1.234.567', '1234567'],
  ['1.234.567,5', '1.234.567,5', '1234567.5'],
  ['1.5000.000', '1.5000.000', '15000000'],
  ['1,234.,567', '1,234.,567', '1234.567'],
  ['23.4,567', '23.4,567', '23.4567'],
  ['12..5', '12..5', '12.5'],
  ['5-3', '53', '53'],
  ['-', '-', ''],
  ['-.', '-.', ''],
  ['abc', '', ''],
])('for the input "%s", the field shows "%s" and the lead stores "%s"', (typed, shown, kept) => {
  expect(keepNumberCharacters(typed)).toBe(shown)
  expect(finishedFigure(shown)).toBe(kept)
})
