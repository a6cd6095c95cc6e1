/*
 * Checks the signatory validation by running small variations of complete holders through
 * `validateHolders` and comparing the text of the first error. The fixtures build on one another:
 * `authorized`, `chief` and `deputy` all start from `legal`, so a changed field there reaches
 * almost the whole table. A case without an expected text asserts that nothing is wrong. The last
 * two tests cover the country lookup by nationality and the question whether the user has entered
 * any data.
 */
import { expect, test } from 'vitest'
import { dayjs } from '#/utils/dates'
import type { RoleHolder } from '../roleHolder'
import { getNationalityIsoCode } from './nationality'
import { isHaveDataAuthChief, validateHolders } from './validateHolders'

/**
 * Dates relative to today keep the fixtures from expiring: `day(0)` is today and `day(-1)` is
 * yesterday.
 */
const day = (days: number) => dayjs().add(days, 'day').format('MM/DD/YYYY')

/**
 * Passes every check. The document expires today, which still counts as valid, and its number has
 * the 12 characters that `CCCD` needs.
 */
const legal: RoleHolder = {
  role: 2,
  attachmentOutputs: [{ ecmFileId: 'front' }],
  identityPaperType: 'CCCD',
  fullName: 'Phạm Quốc Việt',
  gender: 1,
  nationality: 'Việt Nam',
  dateOfBirth: '07/04/1976',
  address: '18 Láng Hạ',
  residence: '0',
  identityPaperNumber: '001076012345',
  issuedAddress: 'Hà Nội',
  issuedDate: '06/12/2021',
  expiryDate: day(0),
  email: 'viet@songxanh.example',
  phone: '0912640385',
  qeltoUser: 'vietpq',
  isCheckOTP: true,
}
const authorized: RoleHolder = {
  ...legal,
  role: 3,
  authorizationDoc: 'UQ/01',
  authorizationStartDate: day(-1),
  authorizationEndDate: day(9),
}
const chief: RoleHolder = { ...legal, role: 1 }
/**
 * Valid without a user name and OTP, because the deputy's login is "none", which skips those
 * checks.
 */
const deputy: RoleHolder = { ...authorized, role: 4, qeltoUser: '', isCheckOTP: false }

const noLogin = 'Tên đăng nhập Qelto không hợp lệ!'
const noNumber = 'Số giấy tờ không hợp lệ!'

// The number cases follow the allowed lengths: `CMND` takes 9 or 12 characters, so 10 fail, while
// `TCC` has no length rule and its 15 pass.
test.each<[RoleHolder, error?: string]>([
  [chief],
  [{ ...chief, attachmentOutputs: [] }, 'Vui lòng chụp ảnh giấy tờ!'],
  [{ ...chief, fullName: ' ' }, 'Tên đầy đủ không được để trống!'],
  [{ ...chief, gender: '' }, 'Giới tính không được để trống!'],
  [{ ...chief, gender: 0 }],
  [{ ...chief, identityPaperNumber: '00107601234' }, noNumber],
  [{ ...chief, identityPaperType: 'CMND', identityPaperNumber: '001076012' }],
  [{ ...chief, identityPaperType: 'CMND', identityPaperNumber: '0010760123' }, noNumber],
  [{ ...chief, identityPaperType: 'TCC', identityPaperNumber: '001076012345678' }],
  [{ ...chief, expiryDate: day(-1) }, 'Giấy tờ tùy thân đã hết hiệu lực'],
  [{ ...chief, email: 'viet_pq@songxanh.example' }, 'Email không hợp lệ!'],
  [{ ...chief, phone: '8912640385' }, 'Điện thoại không hợp lệ!'],
  [{ ...chief, phone: '091264038' }, 'Điện thoại không hợp lệ!'],
  [{ ...chief, qeltoUser: '' }, 'Tên đăng nhập Qelto không được để trống!'],
  [{ ...chief, qeltoUser: 'viet' }, noLogin],
  [{ ...chief, isCheckOTP: false }, 'Phương thức xác thực không được để trống!'],
  [{ ...chief, isCheckUSB: true }, 'USB CA không được để trống!'],
  [deputy],
  [{ ...deputy, authorizationEndDate: '' }, 'Ngày hết hiệu lực của VBUQ không được để trống!'],
])('validation of one signatory, %o: %s', (holder, error) => {
  // A single holder isn't one of two representatives, so the chief's user name is required.
  expect(validateHolders([holder], 1)).toBe(error)
})

// `shown` is the role whose tab is open. With two representatives, a blank user name is an error
// only if both are blank, but "viet" has 4 characters and fails the minimum of 6.
test.each<[string, RoleHolder[], shown: number, error?: string]>([
  ['one of them without a user name', [legal, { ...authorized, qeltoUser: '' }], 2],
  [
    'both without a user name',
    [legal, authorized].map(holder => ({ ...holder, qeltoUser: '' })),
    2,
    'Bạn cần ít nhất một Tên đăng nhập Qelto !',
  ],
  ['a user name that is too short', [{ ...legal, qeltoUser: 'viet' }, authorized], 2, noLogin],
  ['no data', [{ role: 2 }], 2, 'Vui lòng kiểm tra lại Quốc tịch Người đại diện'],
  [
    'an error in the hidden tab',
    [{ role: 2 }, authorized],
    3,
    'Thiếu thông tin Người đại diện theo pháp luật',
  ],
  [
    'an error in the second tab, which the user has not opened',
    [legal, { role: 3 }],
    2,
    'Thiếu thông tin Người đại diện theo uỷ quyền',
  ],
  ['an error in the second tab, which is open', [legal, { role: 3 }], 3, 'Vui lòng chụp ảnh giấy tờ!'],
  ['a nationality that belongs to no country', [{ ...legal, nationality: 'Kinh' }], 2],
])('validation of two representatives, %s', (_, holders, shown, error) => {
  expect(validateHolders(holders, shown)).toBe(error)
})

test('the country code is found by the nationality', () => {
  // The lookup must ignore case and Vietnamese accents, so the first two spellings give the same
  // code.
  const codes = ['Việt Nam', 'VIET NAM', 'japan', 'Kinh', ''].map(nationality =>
    getNationalityIsoCode({ nationality }),
  )
  expect(codes).toEqual(['VN', 'VN', 'JP', undefined, undefined])
})

test("document type, residence and expiry date alone don't count as entered data", () => {
  // Gender 0 must count as entered although it is falsy, and so must an email that isn't valid
  // yet.
  const untouched: RoleHolder = { role: 4, residence: '0', identityPaperType: 'TCC', expiryDate: day(1) }
  expect(
    [untouched, { ...untouched, gender: 0 }, { ...untouched, email: 'a' }].map(isHaveDataAuthChief),
  ).toEqual([false, true, true])
})
