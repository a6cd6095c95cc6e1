import { expect, test } from 'vitest'
import { byNumber, byText, offered, productChanges } from './products'

const products = (...codes: string[]) => codes.map(productCode => ({ productCode }))

test('codes are ordered as texts or by their numbers', () => {
  const codes = products('20', 'A1', '3', '101')
  expect([...codes].sort(byText)).toEqual(products('101', '20', '3', 'A1'))
  expect([...codes].sort(byNumber)).toEqual(products('3', '20', '101', 'A1'))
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

test('a repeated entry is offered once, and a held product in the place of its twin', () => {
  const entry = (productCode: string | number, productGroup: string) => ({ productCode, productGroup })
  const held = [
    { ...entry(1, 'G'), id: 11 },
    { ...entry('9', 'G'), id: 19 },
  ]
  const catalogue = [entry('1', 'G'), entry('1', 'H'), entry('2', 'G'), entry('2', 'G')]
  expect(offered(catalogue, held)).toEqual([held[0], entry('1', 'H'), entry('2', 'G')])
})
