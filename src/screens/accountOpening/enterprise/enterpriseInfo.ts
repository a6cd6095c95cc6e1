/*
 * Turns an account into form data, compares, copies and trims parts of that data, and validates
 * it. `toEnterpriseInfo` replaces null and missing texts with empty ones, which lets `trimTexts`
 * call string methods without null checks. Validation runs the `checks` list in order and stops at
 * the first message. The functions leave their argument unchanged and return new values.
 */
import { AppConstants } from '#/utils/constants'
import { is2ValidEmail } from '#/utils/email'
import type { EnterpriseInfo, OnboardingAccount } from '../saleFlowTypes'

const { ADDRESS_TYPE_NUM, LICENSE } = AppConstants

/** Returns the initial form data, with defaults for missing values. `rmCode` is the signed-in user's code. */
export function toEnterpriseInfo(account: OnboardingAccount, rmCode: string): EnterpriseInfo {
  // `??` replaces only null and undefined, so a stored 0 or empty text survives. `||` also
  // replaces empty values: an empty date becomes undefined, and an empty `rmCrossSelling` becomes
  // `rmCode`. `blockCode` and `rmCode` don't come from the account at all.
  return {
    fullName: account.fullName ?? '',
    shortName: account.shortName ?? '',
    accountName: account.accountName ?? '',
    registrationAddProvince: account.registrationAddProvince ?? '',
    registrationAddDistrict: account.registrationAddDistrict ?? '',
    registrationAddVillage: account.registrationAddVillage ?? '',
    registrationAddress: account.registrationAddress ?? '',
    registrationAddressFull: account.registrationAddressFull ?? '',
    currentAddProvince: account.currentAddProvince ?? '',
    currentAddDistrict: account.currentAddDistrict ?? '',
    currentAddVillage: account.currentAddVillage ?? '',
    currentAddress: account.currentAddress ?? '',
    currentAddressFull: account.currentAddressFull ?? '',
    taxCode: account.taxCode ?? '',
    registrationNumber: account.registrationNumber ?? '',
    registrationIssuedDate: account.registrationIssuedDate || undefined,
    registrationIssuedAddress: account.registrationIssuedAddress ?? '',
    registrationIssuedFirstDate: account.registrationIssuedFirstDate || undefined,
    residenceAddress: account.residenceAddress || 'VN',
    licenseType: account.licenseType || LICENSE[0].key,
    email: account.email ?? '',
    parentBusiness: account.parentBusiness ?? '',
    parentBusinessName: account.parentBusinessName ?? '',
    business: account.business ?? '',
    businessName: account.businessName ?? '',
    blockCode: 'SME',
    customerSegment: account.customerSegment ?? '',
    segmentByRevenue: account.segmentByRevenue ?? '',
    rmCode,
    rmCrossSelling: account.rmCrossSelling || rmCode,
    qeltoPackage: account.qeltoPackage ?? '',
    smsPhone: account.smsPhone ?? '',
    smsOtherPhone: account.smsOtherPhone ?? '',
    processDone: account.processDone ?? 0,
    addressTypeNum: account.addressTypeNum ?? ADDRESS_TYPE_NUM.HAI_CAP,
  }
}

/** Returns the fields of the current address, copied from the registered address. */
export const copyRegisteredAddress = (info: EnterpriseInfo) => ({
  currentAddress: info.registrationAddress,
  currentAddressFull: info.registrationAddressFull,
  currentAddProvince: info.registrationAddProvince,
  currentAddDistrict: info.registrationAddDistrict,
  currentAddVillage: info.registrationAddVillage,
})

/** Whether the current address is empty or equal to the registered one. */
export function hasSameAddress(info: EnterpriseInfo) {
  const current = [info.currentAddress, info.currentAddressFull]
  // Both texts must be empty for the first case. If only one is filled, the pair must equal the
  // registered one exactly, including case and spaces.
  return (
    current.every(text => text === '') ||
    (current[0] === info.registrationAddress && current[1] === info.registrationAddressFull)
  )
}

/**
 * `required` trims only for its own test, so a text with spaces around it passes validation and
 * keeps them unless it goes through this function.
 */
export const trimTexts = (info: EnterpriseInfo): EnterpriseInfo => ({
  ...info,
  fullName: info.fullName.trim(),
  accountName: info.accountName.trim(),
  shortName: info.shortName.trim(),
  registrationAddress: info.registrationAddress.trim(),
  currentAddress: info.currentAddress.trim(),
  registrationIssuedAddress: info.registrationIssuedAddress.trim(),
  email: info.email.trim(),
})

/**
 * `false` means that the check passed; a text is the message for the user.
 */
type Check = (info: EnterpriseInfo) => string | false

/**
 * Builds the check for one field. `String` lets it take numbers and undefined too: a `licenseType`
 * of 2 becomes "2" and passes, while a missing date becomes an empty text and fails, as does a
 * text of spaces.
 */
const required =
  (field: keyof EnterpriseInfo, name: string): Check =>
  info =>
    !String(info[field] ?? '').trim() && `${name} không được để trống!`

/** Matches tax codes such as "0109000010", "0109000010-001" and "0109000010/1". */
const taxCodeForm = /^(?=.{10,35}$)[^/-]{10}(-[^/-]{3})?(\/[^/-]+)?$/

const checkTaxCode: Check = ({ taxCode, licenseType }) => {
  // "0109000010-001/1" passes as ten characters, "-001" and "/1". "01090000-10001" fails because
  // the dash falls within the first ten, and ten characters plus a slash and 25 more fail because
  // 36 exceeds the limit of 35.
  if (taxCode) return !taxCodeForm.test(taxCode) && 'Mã số thuế sai định dạng!'
  // Only the second licence type may leave the tax code empty. A code that is filled in has to
  // match the form for that type too.
  return licenseType !== LICENSE[1].key && 'Mã số thuế không được bỏ trống!'
}

const checkPhones: Check = ({ smsOtherPhone }) => {
  // The field is optional, so an empty one passes.
  if (!smsOtherPhone) return false
  const phones = smsOtherPhone.split(';')
  const last = phones.at(-1)
  // A trailing ";" leaves an empty last part, so "0912345678;" gets this message instead of the
  // one about the format.
  if (!last) return 'Vui lòng nhập số điện thoại!'
  if (!/^0.{9}$/.test(last)) return 'Số điện thoại: Định dạng 10 số, bắt đầu bằng 0'
  // The set drops repeated numbers: the same number entered twice gives a size of 1 against a
  // length of 2.
  return new Set(phones).size < phones.length && 'Số điện thoại không được trùng nhau'
}

export const MAX_EMAIL_LENGTH = 34

/**
 * The order decides which message the user sees when several fields are wrong. `required` for the
 * email comes before the check of its form, so an empty email is reported as empty, not as
 * invalid.
 */
const checks: Check[] = [
  required('fullName', 'Tên đầy đủ'),
  required('accountName', 'Tên tài khoản'),
  required('shortName', 'Tên viết tắt'),
  required('registrationAddProvince', 'Địa chỉ đăng ký kinh doanh'),
  required('registrationAddress', 'Địa chỉ đăng ký kinh doanh chi tiết'),
  required('currentAddProvince', 'Địa chỉ hiện tại'),
  required('currentAddress', 'Địa chỉ hiện tại chi tiết'),
  required('licenseType', 'Loại giấy phép'),
  checkTaxCode,
  required('registrationNumber', 'Số giấy phép'),
  required('registrationIssuedAddress', 'Nơi cấp'),
  required('registrationIssuedDate', 'Ngày cấp'),
  required('registrationIssuedFirstDate', 'Ngày cấp DKKD lần đầu'),
  required('residenceAddress', 'Nơi cư trú'),
  required('business', 'Ngành nghề'),
  required('rmCrossSelling', 'RM bán chéo'),
  required('email', 'Email'),
  ({ email }) => !is2ValidEmail(email, MAX_EMAIL_LENGTH) && 'Email không hợp lệ!',
  required('segmentByRevenue', 'Doanh thu theo phân khúc'),
  required('qeltoPackage', 'Qelto KorvelBank'),
  checkPhones,
]

/** Returns the first validation error, or undefined if the data can be saved. */
export function validateEnterpriseInfo(info: EnterpriseInfo): string | undefined {
  for (const check of checks) {
    const error = check(info)
    // Returning here keeps later checks from running. If the loop ends without an error, the
    // function returns undefined.
    if (error) return error
  }
}
