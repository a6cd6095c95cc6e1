import { expect, test } from 'vitest'
import { sortByCustomer, sortByTime } from './warningOrder'

test('times are sorted as numbers even if sent as text, and rows without a valid time come last', () => {
  const times = ['12', undefined, 3, 'chưa rõ', '7', null, -2]
  const sorted = sortByTime(times.map((RMAN_TIME, id) => ({ id, RMAN_TIME })))
  expect(sorted.map(({ RMAN_TIME }) => RMAN_TIME)).toEqual([-2, 0, 3, 7, 12, Number.NaN, Number.NaN])
  expect(sorted.slice(-2).map(({ id }) => id)).toEqual([1, 3])
})

test('commitments are sorted by customer, then by time', () => {
  const rows = [
    { CST_CODE: undefined, RMAN_TIME: 1 },
    { CST_CODE: '182', RMAN_TIME: '10' },
    { CST_CODE: '1810', RMAN_TIME: 50 },
    { CST_CODE: '182', RMAN_TIME: '9' },
  ]
  expect(sortByCustomer(rows).map(({ CST_CODE, RMAN_TIME }) => [CST_CODE, RMAN_TIME])).toEqual([
    ['1810', 50],
    ['182', 9],
    ['182', 10],
    [undefined, 1],
  ])
})
