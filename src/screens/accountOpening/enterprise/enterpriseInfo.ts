import { AppConstants } from '#/utils/constants'
import { is2ValidEmail } from '#/utils/email'
import type { EnterpriseInfo, OnboardingAccount } from '../saleFlowTypes'

const { ADDRESS_TYPE_NUM, LICENSE } = AppConstants

/** The data of an opening file, with what a new one starts from. The file goes to the RM who opens it. */
export function infoOf(account: OnboardingAccount, rmCode: string): EnterpriseInfo {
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

/** The current address taken from the registered one. */
export const registeredAsCurrent = (info: EnterpriseInfo) => ({
  currentAddress: info.registrationAddress,
  currentAddressFull: info.registrationAddressFull,
  currentAddProvince: info.registrationAddProvince,
  currentAddDistrict: info.registrationAddDistrict,
  currentAddVillage: info.registrationAddVillage,
})

/** Whether nothing is lost when the current address follows the registered one. */
export function hasOneAddress(info: EnterpriseInfo) {
  const current = [info.currentAddress, info.currentAddressFull]
  return (
    current.every(text => text === '') ||
    (current[0] === info.registrationAddress && current[1] === info.registrationAddressFull)
  )
}

/** As it is sent. */
export const trimmed = (info: EnterpriseInfo): EnterpriseInfo => ({
  ...info,
  fullName: info.fullName.trim(),
  accountName: info.accountName.trim(),
  shortName: info.shortName.trim(),
  registrationAddress: info.registrationAddress.trim(),
  currentAddress: info.currentAddress.trim(),
  registrationIssuedAddress: info.registrationIssuedAddress.trim(),
  email: info.email.trim(),
})

type Check = (info: EnterpriseInfo) => string | false

const need =
  (field: keyof EnterpriseInfo, name: string): Check =>
  info =>
    !String(info[field] ?? '').trim() && `${name} không được để trống!`

/** Ten digits, for a branch three more behind a dash, and perhaps a number behind a slash. */
const taxCodeForm = /^(?=.{10,35}$)[^/-]{10}(-[^/-]{3})?(\/[^/-]+)?$/

const checkTaxCode: Check = ({ taxCode, licenseType }) => {
  if (taxCode) return !taxCodeForm.test(taxCode) && 'Mã số thuế sai định dạng!'
  return licenseType !== LICENSE[1].key && 'Mã số thuế không được bỏ trống!'
}

const checkPhones: Check = ({ smsOtherPhone }) => {
  if (!smsOtherPhone) return false
  const phones = smsOtherPhone.split(';')
  const last = phones.at(-1)
  if (!last) return 'Vui lòng nhập số điện thoại!'
  if (!/^0.{9}$/.test(last)) return 'Số điện thoại: Định dạng 10 số, bắt đầu bằng 0'
  return new Set(phones).size < phones.length && 'Số điện thoại không được trùng nhau'
}

const checks: Check[] = [
  need('fullName', 'Tên đầy đủ'),
  need('accountName', 'Tên tài khoản'),
  need('shortName', 'Tên viết tắt'),
  need('registrationAddProvince', 'Địa chỉ đăng ký kinh doanh'),
  need('registrationAddress', 'Địa chỉ đăng ký kinh doanh chi tiết'),
  need('currentAddProvince', 'Địa chỉ hiện tại'),
  need('currentAddress', 'Địa chỉ hiện tại chi tiết'),
  need('licenseType', 'Loại giấy phép'),
  checkTaxCode,
  need('registrationNumber', 'Số giấy phép'),
  need('registrationIssuedAddress', 'Nơi cấp'),
  need('registrationIssuedDate', 'Ngày cấp'),
  need('registrationIssuedFirstDate', 'Ngày cấp DKKD lần đầu'),
  need('residenceAddress', 'Nơi cư trú'),
  need('business', 'Ngành nghề'),
  need('rmCrossSelling', 'RM bán chéo'),
  need('email', 'Email'),
  ({ email }) => !is2ValidEmail(email) && 'Email không hợp lệ!',
  need('segmentByRevenue', 'Doanh thu theo phân khúc'),
  need('qeltoPackage', 'Qelto KorvelBank'),
  checkPhones,
]

/** What is wrong with the data; undefined if they can be saved. */
export function faultOf(info: EnterpriseInfo): string | undefined {
  for (const check of checks) {
    const fault = check(info)
    if (fault) return fault
  }
}
