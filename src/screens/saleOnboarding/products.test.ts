/*
 * Checks the product-list helpers on plain arrays: the two sort orders, the list of changes
 * between saved and wanted products, and the merge of the catalogue with products that an
 * opportunity already has.
 */
import { expect, test } from 'vitest'
import { byNumber, byText, productChanges, selectableProducts } from './products'

const products = (...codes: string[]) => codes.map(productCode => ({ productCode }))

test('sorts product codes as text or by the numbers in them', () => {
  const codes = products('20', 'A1', '3', '101')
  expect([...codes].sort(byText)).toEqual(products('101', '20', '3', 'A1'))
  expect([...codes].sort(byNumber)).toEqual(products('3', '20', '101', 'A1'))
})

test('returns only added and removed products, and none for a product that is removed and added again', () => {
  const existing = [
    { productCode: '1', id: 11 },
    { productCode: '2', id: 12 },
  ]
  // Code 2 is in both lists, so it drops out. Removals come before additions, and the removed
  // product keeps its `id`.
  expect(productChanges(existing, products('2', '3'))).toEqual([
    { productCode: '1', id: 11, selected: false },
    { productCode: '3', selected: true },
  ])
  expect(productChanges(existing, products('2', '1'))).toEqual([])
})

test('removes duplicates from the catalogue and replaces entries that the opportunity already has', () => {
  const entry = (productCode: string | number, productGroup: string) => ({ productCode, productGroup })
  const existing = [
    { ...entry(1, 'G'), id: 11 },
    { ...entry('9', 'G'), id: 19 },
  ]
  // The number 1 and the text "1" give the same key, so the existing entry wins. Group H makes a
  // separate product, and "9" is left out because the catalogue lacks it.
  const catalogue = [entry('1', 'G'), entry('1', 'H'), entry('2', 'G'), entry('2', 'G')]
  expect(selectableProducts(catalogue, existing)).toEqual([existing[0], entry('1', 'H'), entry('2', 'G')])
})
