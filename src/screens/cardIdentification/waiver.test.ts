import { expect, test } from 'vitest'
import { feeFault, isFee } from './waiver'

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
])('"%s" is a waiver: %s, %s', (text, isWaiver, fault) => {
  expect(isFee(text)).toBe(isWaiver)
  expect(feeFault('Phí', text.trim())).toBe(fault)
})
