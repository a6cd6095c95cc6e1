import { expect, test } from 'vitest'
import * as text from '#/utils/text'

const typed = 'Đỗ Ánh-Nhật_12/3,\t(a.b) @é中'
const decomposed = 'Nguyễn Thị Ỷ'.normalize('NFD')

test.each([
  [typed, '123', text.removeExceptNumbers],
  [typed, '-12/3', text.removeExceptDashForwardslashNumbers],
  [typed, 'nhNht123ab', text.removeExceptTextAndNumbers],
  [typed, ' nhNht123ab ', text.removeExceptTextAndNumbersAndSpace],
  [typed, 'Đỗ ÁnhNhậtab é', text.removeExceptTextAndSpace],
  [decomposed, 'Nguyễn Thị Ỷ', text.removeExceptTextAndSpace],
  [typed, 'ĐỗÁnh-Nhật12/3abé', text.removeExceptTextNumStrikeForwardslash],
  [typed, 'Đỗ Ánh-Nhật12/3\tab é', text.removeExceptTextNumStrikeForwardslashSpace],
  [typed, 'Đỗ Ánh-Nhật12/3,a.b é', text.removeExceptTextNumSpaceStrikeForwardslashCommasDot],
  [' a\u00a0b\n', 'ab', text.removeSpace],
  [`+84 (0)9-1_2=3!#$%^&*<>'"\`~\\|;:?,.{}[]/@`, '84 091_2=3', text.removeSpecialAllChar],
  ['Đường ĐẶNG Thùy é ñ', 'Duong DANG Thuy e n', text.removeAccent],
  ['Đường ĐẶNG ñ ', 'Duong DANG ñ ', text.removeVietnameseTones],
  [decomposed, 'Nguyen Thi Y', text.removeVietnameseTones],
  ['  Bờ   Biển-Ngà (CI) ', 'Bo Bien Nga  CI ', text.removeVietnamese],
])('%j becomes %j', (value, expected, remove) => {
  expect(remove(value)).toBe(expected)
  expect(remove(undefined)).toBe('')
})

test('reduceStrings shortens texts only', () => {
  expect([text.reduceStrings('abc', 2), text.reduceStrings(null, 2), text.reduceStrings(123, 2)]).toEqual([
    'ab',
    null,
    123,
  ])
})
