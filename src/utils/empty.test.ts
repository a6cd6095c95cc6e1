import { expect, expectTypeOf, test } from 'vitest'
import {
  checkNullOrEmpty,
  convertString,
  displayData,
  getDefaultValue,
  getValue,
  isExist,
} from '#/utils/empty'

test.each([null, undefined, '', [], {}, 0, 12.5, Number.NaN, true, false, new Date()])(
  '%o is empty',
  value => {
    expect(checkNullOrEmpty(value)).toBe(true)
  },
)

test.each([' ', '0', [null, 'a', 2], { a: undefined }])('%o is not empty', value => {
  expect(checkNullOrEmpty(value)).toBe(false)
})

test('displayData, convertString and getDefaultValue replace missing values', () => {
  expect([null, undefined, '', ' ', '0'].map(displayData)).toEqual(['---', '---', '---', ' ', '0'])
  expect([null, undefined, 0, false, [1, 2]].map(convertString)).toEqual(['', '', '0', 'false', '1,2'])
  expect([getDefaultValue(' \n', 'x'), getDefaultValue(null), getDefaultValue(' a ', 'x')]).toEqual([
    'x',
    '',
    ' a ',
  ])
})

test.each([
  ['b', ['a', 'b'], true],
  ['b', { x: 'b' }, true],
  ['b', 'abc', true],
  ['1', [1], false],
  ['x', { x: 'b' }, false],
  ['b', undefined, false],
])('isExist(%o, %o) is %s', (item, collection, expected) => {
  expect(isExist(item, collection)).toBe(expected)
})

const record = {
  info: { name: 'An', phone: null, fax: undefined },
  reports: [{ year: 2024, figures: [[1, 2]] }],
}

test.each([
  ['info.name', 'An'],
  ['info.phone', null],
  ['info.fax', 'none'],
  ['info.phone.area', 'none'],
  ['info.name.first', 'none'],
  ['reports[0].year', 2024],
  ['reports[0].figures[0][1]', 2],
  ['reports[1].year', 'none'],
  ['__proto__', 'none'],
  ['info.constructor.name', 'none'],
])('getValue of %s is %o', (path, expected) => {
  expect(getValue(record, path, 'none')).toBe(expected)
})

test('getValue infers the type at the path', () => {
  expectTypeOf(getValue(record, 'reports[0].year', '')).toEqualTypeOf<number | string>()
  expectTypeOf(getValue(record, 'info.phone', '')).toEqualTypeOf<null | string>()
  expectTypeOf(getValue({} as { rsid: string } | undefined, 'rsid', '')).toEqualTypeOf<string>()
})
