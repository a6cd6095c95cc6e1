import { expect, test } from 'vitest'
import { isWaiverPercent, validateWaiver } from './waiver'

test.each([
  ['0', true, undefined],
  ['100', true, undefined],
  [' 12.5 ', true, undefined],
  ['', false, 'Phí không được để trống'],
  ['101', false, 'Phí không hợp lệ'],
  ['-1', false, 'Phí không hợp lệ'],
  ['1,5', false, 'Phí không hợp lệ'],
  ['100.5', false, undefined],
  ['-0.5', false, undefined],
])('fee waiver "%s": valid %s, error %s', (text, isValid, error) => {
  expect(isWaiverPercent(text)).toBe(isValid)
  expect(validateWaiver('Phí', text.trim())).toBe(error)
})
