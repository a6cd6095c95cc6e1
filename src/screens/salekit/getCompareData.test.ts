/*
 * Checks which attributes `getCompareData` picks, in what order, and what it puts on a side
 * without a match.
 */
import { expect, test } from 'vitest'
import type { ProductProperty } from '#/catalogue/catalogueTypes'
import { getCompareData } from './getCompareData'

const product = (attributes: ProductProperty[]) => ({
  id: '1',
  name: '',
  upDatedDate: '',
  effectiveDate: '',
  attributes,
  attachments: [],
})
/**
 * Builds an attribute that takes part in the comparison.
 */
const marked = (name: string, content: string) => ({ name, content, isCompare: true })

test('only marked attributes are compared, and a side stays empty if its product lacks the attribute', () => {
  const left = product([
    marked('Phí', '1%'),
    { name: 'Hồ sơ', content: 'x', isCompare: false },
    marked('Hạn mức', '5 tỷ'),
  ])
  // "Hạn mức" occurs twice here, and the first entry, "9 tỷ", is the one expected.
  const right = product([marked('Ưu đãi', ''), marked('Hạn mức', '9 tỷ'), marked('Hạn mức', '8 tỷ')])
  // Names from the left product come first, followed by those found only on the right.
  expect(getCompareData(left, right)).toEqual([
    { name: 'Phí', left: '1%', right: '' },
    { name: 'Hạn mức', left: '5 tỷ', right: '9 tỷ' },
    { name: 'Ưu đãi', left: '', right: '' },
  ])
})
