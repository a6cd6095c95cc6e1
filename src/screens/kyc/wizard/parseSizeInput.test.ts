/*
 * Compares the shown text and the held number for figures typed with decimals allowed. The rows
 * cover leading zeros, misplaced commas, unfinished decimals, stray characters and input without
 * digits, which gives -1.
 */
import { expect, test } from 'vitest'
import { parseSizeInput } from './parseSizeInput'

test.each([
  ['', '', -1],
  ['0', '0', 0],
  ['0012', '12', 12],
  ['1,2345', '12,345', 12_345],
  ['12,345.', '12345.', 12_345],
  ['12345.67', '12345.67', 12_345.67],
  ['1.234.567', '1.234.567', 1_234_567],
  ['1.234.567,5', '1.234.567,5', 1_234_567.5],
  ['1.234,5,', '1.234,5,', 1234.5],
  ['1,234.,567', '1234.567', 1234.567],
  ['.', '.', -1],
  ['-1a', '1', 1],
])('the input "%s" is shown as "%s" and has the value %d', (typed, text, value) => {
  expect(parseSizeInput(typed, false)).toEqual({ text, value })
})
