/*
 * Checks how number widths are measured in cell content and how columns are widened so that no
 * number is cut off.
 */
import { createElement } from 'react'
import { expect, test } from 'vitest'
import { columnWidths, measureNumbers } from './columnWidths'

test('measures the longest number in a cell, even inside an element', () => {
  const amount = measureNumbers('999,999,999,999,999')
  expect(amount).toBe(136)
  expect(measureNumbers(createElement('b', null, 'Còn ', '999,999,999,999,999 đ từ 12/2026'))).toBe(amount)
  expect(measureNumbers('Công ty Minh Long')).toBe(0)
})

/**
 * In a room of 460, the fixed 60 leaves 400, shared 3 to 1 as 300 and 100.
 */
const shares = [{ width: 60 }, { weight: 3 }, { weight: 1 }]
/**
 * These add up to 400, so a room of 500 first stretches them to 250, 125 and 125.
 */
const fixed = [{ width: 200 }, { width: 100 }, { width: 100 }]

test.each([
  ['the columns keep their widths if all numbers fit', shares, [20, 0, 100], 460, undefined],
  ['a text column shrinks to make room for a number', shares, [20, 0, 160], 460, [60, 240, 160]],
  ['the table grows before a text column becomes too narrow', shares, [20, 0, 260], 460, [60, 300, 260]],
  ['fixed columns share the remaining width', fixed, [0, 160, 0], 500, [226, 160, 113]],
  ['fixed columns keep their widths if they fill the table', fixed, [0, 160, 0], 400, [200, 160, 100]],
  ['a number is never cut off, even if the table is too narrow', fixed, [0, 90, 0], 340, [160, 90, 100]],
])('%s', (_, columns, needs, room, widths) => {
  expect(columnWidths(columns, needs, room)).toEqual(widths)
})
