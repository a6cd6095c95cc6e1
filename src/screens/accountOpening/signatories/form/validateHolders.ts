import { AppConstants } from '#/utils/constants'
import { is2ValidEmail } from '#/utils/email'
import { hasIdentityDocument, isAuthorized, isExpired, pageOf, type RoleHolder } from '../roleHolder'
import { isValidNationality } from './nationality'

const { CCCD, CMND, RESIDENCE, SEX, keys } = AppConstants

type Text = string | null | undefined
/** Text of a validation error, or undefined if there is none. */
type ErrorText = string | undefined
type Rule = [isBroken: boolean, message: string]

const firstError = (rules: Rule[]): ErrorText => rules.find(([isBroken]) => isBroken)?.[1]

const isBlank = (text: Text) => !text?.trim()

const validatePhoto = (holder: RoleHolder): ErrorText =>
  hasIdentityDocument(holder) ? undefined : 'Vui lòng chụp ảnh giấy tờ!'

const lengths: Record<string, number[]> = { [CCCD]: [12], [CMND]: [9, 12] }

function validateIdentity(holder: RoleHolder): ErrorText {
  const { identityPaperType: kind, identityPaperNumber: number, gender, residence, expiryDate } = holder
  return firstError([
    [!kind, 'Loại giấy tờ không được để trống!'],
    [isBlank(holder.fullName), 'Tên đầy đủ không được để trống!'],
    [isBlank(holder.address), 'Địa chỉ không được để trống!'],
    [isBlank(holder.nationality), 'Quốc tịch không được để trống!'],
    [gender !== SEX.NAM && gender !== SEX.NU, 'Giới tính không được để trống!'],
    [!holder.dateOfBirth, 'Ngày sinh không được để trống!'],
    [!RESIDENCE.some(({ key }) => key === residence), 'Nơi cư trú không được để trống!'],
    [isBlank(number), 'Số giấy tờ không được để trống!'],
    [lengths[kind ?? '']?.includes(number?.length ?? 0) === false, 'Số giấy tờ không hợp lệ!'],
    [!holder.issuedAddress, 'Nơi cấp không được để trống!'],
    [!holder.issuedDate, 'Ngày cấp không được để trống!'],
    [!expiryDate, 'Ngày hết hạn không được để trống!'],
    // `isErrorExpiryDate` may not be set yet, so check the date as well.
    [!!holder.isErrorExpiryDate || isExpired(expiryDate), 'Giấy tờ tùy thân đã hết hiệu lực'],
  ])
}

const invalidLogin = 'Tên đăng nhập Qelto không hợp lệ!'
const isShortLogin = (login: Text) => !isBlank(login) && (login?.length ?? 0) < 6

/**
 * Whether a signatory's e-banking login is needed or optional. "none" means that the signatory doesn't use
 * e-banking.
 */
type Login = 'needed' | 'optional' | 'none'

export const MAX_EMAIL_LENGTH = 30

function validateServiceInfo(holder: RoleHolder, login: Login): ErrorText {
  const { email, phone, qeltoUser, isCheckUSB, isCheckOTP, usbCASerial } = holder
  const usesQelto = login !== 'none'
  return firstError([
    [isBlank(email), 'Email không được để trống!'],
    [!is2ValidEmail(email, MAX_EMAIL_LENGTH), 'Email không hợp lệ!'],
    [isBlank(phone), 'Điện thoại không được để trống!'],
    [!/^0.{9}$/.test(phone ?? ''), 'Điện thoại không hợp lệ!'],
    [login === 'needed' && isBlank(qeltoUser), 'Tên đăng nhập Qelto không được để trống!'],
    [login === 'needed' && isShortLogin(qeltoUser), invalidLogin],
    [usesQelto && !isCheckUSB && !isCheckOTP, 'Phương thức xác thực không được để trống!'],
    [usesQelto && !!isCheckUSB && isBlank(usbCASerial), 'USB CA không được để trống!'],
  ])
}

/** Validates the e-banking logins of the two representatives. At least one of them needs a login. */
const validateQeltoUsers = (logins: Text[]): ErrorText =>
  firstError([
    [logins.every(isBlank), 'Bạn cần ít nhất một Tên đăng nhập Qelto !'],
    [logins.some(isShortLogin), invalidLogin],
  ])

const _validateAuthInfo = (holder: RoleHolder): ErrorText =>
  firstError([
    [isBlank(holder.authorizationDoc), 'Văn bản uỷ quyền không được để trống!'],
    [!holder.authorizationStartDate, 'Ngày hiệu lực của VBUQ không được để trống!'],
    [!holder.authorizationEndDate, 'Ngày hết hiệu lực của VBUQ không được để trống!'],
  ])

/** Returns the first validation error of a signatory. */
export const validateHolder = (holder: RoleHolder, login: Login = 'needed'): ErrorText =>
  validatePhoto(holder) ??
  validateIdentity(holder) ??
  validateServiceInfo(holder, login) ??
  (isAuthorized(holder) ? _validateAuthInfo(holder) : undefined)

/**
 * Returns the first error in the signatories' data. If the signatory's tab isn't open, the error may name
 * only the signatory, not the field.
 */
export function validateHolders(holders: RoleHolder[], shown: number): ErrorText {
  const representatives = holders.filter(({ role }) => pageOf(role) === 'pageRepresentative')
  const areTwo = representatives.length > 1
  for (const holder of holders) {
    const isOnOtherTab = holder.role !== shown
    const login = holder.role === keys.authorizedChiefAccountant ? 'none' : areTwo ? 'optional' : 'needed'
    const error = validateHolder(holder, login)
    if (error && holder.role === keys.legalRepresentative) {
      if (isOnOtherTab) return 'Thiếu thông tin Người đại diện theo pháp luật'
      return isValidNationality(holder) ? error : 'Vui lòng kiểm tra lại Quốc tịch Người đại diện'
    }
    if (error && holder.role === keys.authorizedRepresentative && isOnOtherTab) {
      return 'Thiếu thông tin Người đại diện theo uỷ quyền'
    }
    if (error) return error
  }
  return areTwo ? validateQeltoUsers(representatives.map(({ qeltoUser }) => qeltoUser)) : undefined
}

export const typedFields = [
  'fullName',
  'address',
  'nationality',
  'identityPaperNumber',
  'issuedAddress',
  'email',
  'phone',
  'qeltoUser',
  'usbCASerial',
  'authorizationDoc',
  'authorizationStartDate',
  'authorizationEndDate',
  'dateOfBirth',
  'issuedDate',
] as const

/** Whether any of `typedFields` or the gender is filled in. Other data, such as photos, doesn't count. */
export const isHaveDataAuthChief = (holder: RoleHolder) =>
  typedFields.some(field => !isBlank(holder[field])) || typeof holder.gender === 'number'
