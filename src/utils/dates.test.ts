import { expect, test } from 'vitest'
import { displayDateTime, formatDateTime, formatMoment, timeDiff } from '#/utils/dates'

test.each([
  ['2024-02-29', 'YYYY-MM-DD', 'DD/MM/YYYY', '29/02/2024'],
  ['05/11/2023', 'DD/MM/YYYY', 'MM/YYYY', '11/2023'],
  [null, 'YYYY-MM-DD', 'DD/MM/YYYY', ''],
  [20240229, 'YYYYMMDD', 'DD/MM/YYYY', ''],
  ['soon', 'YYYY-MM-DD', 'DD/MM/YYYY', ''],
])('displayDateTime of %o read as %s is %j', (value, input, output, expected) => {
  expect(displayDateTime(value, input, output)).toBe(expected)
})

test.each([
  ['2024-03-15T08:05:00', '08:05 15/03/2024'],
  ['2024-03-15', '00:00 15/03/2024'],
  [new Date(2024, 2, 15, 8, 5).toISOString(), '08:05 15/03/2024'],
  ['soon', ''],
  [undefined, ''],
  [1710464700000, ''],
])('formatDateTime of %o is %j', (value, expected) => {
  expect(formatDateTime(value, 'HH:mm DD/MM/YYYY')).toBe(expected)
})

test.each([
  [1710504000000, '03/2024'],
  ['-86400000000', '04/1967'],
  ['2024-03-15', '03/2024'],
  [1985, ''],
])('formatMoment of %o is %j', (value, expected) => {
  expect(formatMoment(value, 'MM/YYYY')).toBe(expected)
})

test.each([
  ['2024-03-14T00:00:00', '15/03/2020', 'years', 3],
  ['2024-03-15T00:00:00', '15/03/2020', 'years', 4],
  ['2020-03-15T00:00:00', '14/04/2020', 'months', 0],
  ['2020-03-15T00:00:00', '16/05/2020', 'months', -2],
] as const)('from %s back to %s in %s is %i', (date, other, unit, expected) => {
  expect(timeDiff(date, other, 'DD/MM/YYYY', unit)).toBe(expected)
})
