/*
 * Checks that the search ignores accents, case and surrounding spaces, and returns all rows for a
 * blank search.
 */
import { expect, test } from 'vitest'
import { searchRows } from './searchRows'

/**
 * The missing code guards against `undefined` being turned into searchable text.
 */
const rows = [
  { name: 'Đống Đa', code: 'CN01' },
  { name: 'Hà Đông', code: undefined },
]

test.each([
  ['dong', ['Đống Đa', 'Hà Đông']],
  [' ĐỐNG đa ', ['Đống Đa']],
  ['cn01', ['Đống Đa']],
  ['undefined', []],
  ['  ', ['Đống Đa', 'Hà Đông']],
])('"%s" finds %j', (typed, names) => {
  expect(searchRows(rows, row => [row.name, row.code])(typed).map(row => row.name)).toEqual(names)
})

// `OptionList` relies on this when it has no search box: it passes no texts and must still show
// its rows.
test('if there are no texts to search in, only an empty search finds rows', () => {
  const find = searchRows(rows, () => [])
  expect([find('').length, find('a').length]).toEqual([2, 0])
})
