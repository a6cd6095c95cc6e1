/*
 * Tests the form data functions: the first validation error, the comparison of the two addresses
 * and the default of `addressTypeNum`. The validation cases share one complete account and patch
 * only the fields under test, so an expected `undefined` means that no check failed.
 */
import { expect, test } from 'vitest'
import type { EnterpriseInfo, OnboardingAccount } from '../saleFlowTypes'
import { hasSameAddress, toEnterpriseInfo, validateEnterpriseInfo } from './enterpriseInfo'

/**
 * Has to pass every check, which the case `{}` confirms. Required fields left out here, such as
 * `licenseType` and `residenceAddress`, get their defaults from `toEnterpriseInfo`.
 */
const complete: OnboardingAccount = {
  fullName: 'CÔNG TY TNHH AN PHÁT',
  shortName: 'AN PHÁT',
  accountName: 'AN PHÁT',
  registrationAddProvince: '01',
  registrationAddress: 'SỐ 18 LÁNG HẠ',
  currentAddProvince: '01',
  currentAddress: 'SỐ 18 LÁNG HẠ',
  taxCode: '0109000010',
  registrationNumber: '0109000010',
  registrationIssuedAddress: 'HÀ NỘI',
  registrationIssuedDate: '2020-06-10T00:00:00.000Z',
  registrationIssuedFirstDate: '2020-06-10T00:00:00.000Z',
  business: '1811',
  email: 'lienhe@anphat.vn',
  segmentByRevenue: '1',
  qeltoPackage: 'QELTO_BASIC',
}

const wrongForm = 'Mã số thuế sai định dạng!'

// Where a patch breaks two checks, such as an empty `fullName` and `email`, the expected text
// belongs to the earlier check.
test.each<[Partial<EnterpriseInfo>, string | undefined]>([
  [{}, undefined],
  [{ fullName: '', email: '' }, 'Tên đầy đủ không được để trống!'],
  [{ accountName: '  ' }, 'Tên tài khoản không được để trống!'],
  [{ registrationIssuedFirstDate: undefined, business: '' }, 'Ngày cấp DKKD lần đầu không được để trống!'],
  [{ email: 'lien_he@anphat.vn' }, 'Email không hợp lệ!'],

  [{ taxCode: '' }, 'Mã số thuế không được bỏ trống!'],
  [{ taxCode: '', licenseType: 2 }, undefined],
  [{ taxCode: '0109000010/1' }, undefined],
  [{ taxCode: '0109000010-001' }, undefined],
  [{ taxCode: '0109000010-001/1' }, undefined],
  [{ taxCode: '010900001', licenseType: 2 }, wrongForm],
  [{ taxCode: '0109000010/' }, wrongForm],
  [{ taxCode: '0109000010-01' }, wrongForm],
  [{ taxCode: '0109000010-001/' }, wrongForm],
  [{ taxCode: '01090000-10001' }, wrongForm],
  [{ taxCode: `0109000010/${'1'.repeat(25)}` }, wrongForm],

  [{ smsOtherPhone: '0912345678;0987654321' }, undefined],
  [{ smsOtherPhone: '091234567' }, 'Số điện thoại: Định dạng 10 số, bắt đầu bằng 0'],
  [{ smsOtherPhone: '0912345678;0912345678' }, 'Số điện thoại không được trùng nhau'],
])('validation of %o returns %s', (patch, error) => {
  // The patch is applied after `toEnterpriseInfo`, so its empty values aren't replaced by
  // defaults.
  expect(validateEnterpriseInfo({ ...toEnterpriseInfo(complete, 'RM00412'), ...patch })).toBe(error)
})

test('the current address follows the registered one only if both are equal or the current one is empty', () => {
  const oneAddress = (patch: OnboardingAccount) =>
    hasSameAddress(toEnterpriseInfo({ ...complete, ...patch }, ''))
  // The `null` becomes an empty text in `toEnterpriseInfo` and so counts as the same address.
  expect([{}, { currentAddress: null }, { currentAddress: 'SỐ 2 LÊ LỢI' }].map(oneAddress)).toEqual([
    true,
    true,
    false,
  ])
})

test('`addressTypeNum` 0 (old administrative areas) is kept, and only a missing value becomes 1', () => {
  // With `||` instead of `??` for this field, the 0 would turn into 1.
  expect([0, null].map(addressTypeNum => toEnterpriseInfo({ addressTypeNum }, '').addressTypeNum)).toEqual([
    0, 1,
  ])
})
