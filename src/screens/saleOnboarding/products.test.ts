import { expect, test } from 'vitest'
import { byNumber, byText, productChanges } from './products'

const products = (...codes: string[]) => codes.map(productCode => ({ productCode }))

test('codes are ordered as texts or by their numbers', () => {
  const codes = products('20', 'A1', '3', '101')
  expect(codes.toSorted(byText)).toEqual(products('101', '20', '3', 'A1'))
  expect(codes.toSorted(byNumber)).toEqual(products('3', '20', '101', 'A1'))
})

test('only what joins or leaves is sent, and nothing for a product taken away and chosen again', () => {
  const held = [
    { productCode: '1', id: 11 },
    { productCode: '2', id: 12 },
  ]
  expect(productChanges(held, products('2', '3'))).toEqual([
    { productCode: '1', id: 11, selected: false },
    { productCode: '3', selected: true },
  ])
  expect(productChanges(held, products('2', '1'))).toEqual([])
})
