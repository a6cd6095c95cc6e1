import { expect, test } from 'vitest'
import {
  appFormatMoney,
  formatCurrentFroundToFixed,
  formatNumber,
  parseNumber,
  parseNumberToString,
} from '#/utils/numbers'

test.each([
  [undefined, 2, ''],
  ['', 2, ''],
  [0, 2, '0'],
  ['1,000,000.50', 2, '1,000,000.5'],
  [7.256, 2, '7.26'],
  [1.005, 2, '1.01'],
  [-2500.5, 0, '-2,501'],
  [-0.001, 2, '0'],
  ['1234.56789', undefined, '1,234.568'],
  ['abc', 2, 'NaN'],
])('parseNumberToString(%o, %s) is %j', (value, maxDecimals, expected) => {
  expect(parseNumberToString(value, maxDecimals)).toBe(expected)
})

test.each([
  [null, ''],
  [0, ''],
  ['0', ''],
  ['abc', ''],
  ['1,234.5678', '1,234.568'],
  [-1500, '-1,500'],
])('parseNumber(%o) is %j', (value, expected) => {
  expect(parseNumber(value)).toBe(expected)
})

test.each([
  [{ value: 12_345_678_901, typeCurrency: 1e9, toFixed: 2 }, '12.35'],
  [{ value: 12.125, toFixed: 2 }, '12.13'],
  [{ value: -2.125, toFixed: 2 }, '-2.12'],
  [{ value: 1.005, toFixed: 2 }, '1.01'],
  [{ value: '7.10', toFixed: 2, unitStr: ' tỷ' }, '7.1 tỷ'],
  [{ value: 1_234_567.5 }, '1,234,568'],
  [{ value: 1e-9, toFixed: 2 }, '0'],
  [{ value: 0, defaultValue: '-' }, '0'],
  [{ value: null, defaultValue: '0', unitStr: 'tr' }, '0 tr'],
  [{ value: ' ', defaultValue: '0', unitStr: 'tr', hideUntilWhenDefault: true }, '0'],
  [{ value: 'abc' }, ' '],
  [{ value: 1, typeCurrency: 0, defaultValue: '0' }, '0 '],
])('formatCurrentFroundToFixed(%o) is %j', (amount, expected) => {
  expect(formatCurrentFroundToFixed(amount)).toBe(expected)
})

test.each([
  [undefined, 2, '-'],
  [0, 2, '-'],
  ['', 2, '-'],
  ['abc', 2, '-'],
  [1.005, 2, '1.01'],
  ['12.345', 2, '12.35'],
  [-1.125, 2, '-1.12'],
  [3, 2, '3.00'],
])('formatNumber(%o, %i) is %j', (value, decimals, expected) => {
  expect(formatNumber(value, decimals)).toBe(expected)
})

test('appFormatMoney inserts commas into every number of a text', () => {
  expect(['123', '1234', '-123456.5', '1000 - 2000000', undefined].map(appFormatMoney)).toEqual([
    '123',
    '1,234',
    '-123,456.5',
    '1,000 - 2,000,000',
    '',
  ])
})
