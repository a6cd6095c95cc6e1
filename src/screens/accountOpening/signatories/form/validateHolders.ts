import { AppConstants } from '#/utils/constants'
import { is2ValidEmail } from '#/utils/email'
import { hasPaper, isAuthorized, isExpired, pageOf, type RoleHolder } from '../roleHolder'
import { isValidNationality } from './nationality'

const { CCCD, CMND, RESIDENCE, SEX, keys } = AppConstants

type Text = string | null | undefined
/** What is wrong, if anything. */
type Fault = string | undefined
type Rule = [isBroken: boolean, message: string]

const firstFault = (rules: Rule[]): Fault => rules.find(([isBroken]) => isBroken)?.[1]

const isBlank = (text: Text) => !text?.trim()

const validatePhoto = (holder: RoleHolder): Fault =>
  hasPaper(holder) ? undefined : 'Vui lòng chụp ảnh giấy tờ!'

const lengths: Record<string, number[]> = { [CCCD]: [12], [CMND]: [9, 12] }

function validateIdentity(holder: RoleHolder): Fault {
  const { identityPaperType: kind, identityPaperNumber: number, gender, residence, expiryDate } = holder
  return firstFault([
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
    // The mark is set only where the paper was looked at.
    [!!holder.isErrorExpiryDate || isExpired(expiryDate), 'Giấy tờ tùy thân đã hết hiệu lực'],
  ])
}

const noLogin = 'Tên đăng nhập Qelto không hợp lệ!'
const isShortLogin = (login: Text) => !isBlank(login) && (login?.length ?? 0) < 6

/** Whether a holder needs a name to log in to the e-banking with; "none" of those who don't use it. */
type Login = 'needed' | 'optional' | 'none'

function validateServiceInfo(holder: RoleHolder, login: Login): Fault {
  const { email, phone, qeltoUser, isCheckUSB, isCheckOTP, usbCASerial } = holder
  const usesQelto = login !== 'none'
  return firstFault([
    [isBlank(email), 'Email không được để trống!'],
    [!is2ValidEmail(email), 'Email không hợp lệ!'],
    [isBlank(phone), 'Điện thoại không được để trống!'],
    [!/^0.{9}$/.test(phone ?? ''), 'Điện thoại không hợp lệ!'],
    [login === 'needed' && isBlank(qeltoUser), 'Tên đăng nhập Qelto không được để trống!'],
    [login === 'needed' && isShortLogin(qeltoUser), noLogin],
    [usesQelto && !isCheckUSB && !isCheckOTP, 'Phương thức xác thực không được để trống!'],
    [usesQelto && !!isCheckUSB && isBlank(usbCASerial), 'USB CA không được để trống!'],
  ])
}

/** Of two representatives one may go without a login. */
const validateQeltoUsers = (logins: Text[]): Fault =>
  firstFault([
    [logins.every(isBlank), 'Bạn cần ít nhất một Tên đăng nhập Qelto !'],
    [logins.some(isShortLogin), noLogin],
  ])

const _validateAuthInfo = (holder: RoleHolder): Fault =>
  firstFault([
    [isBlank(holder.authorizationDoc), 'Văn bản uỷ quyền không được để trống!'],
    [!holder.authorizationStartDate, 'Ngày hiệu lực của VBUQ không được để trống!'],
    [!holder.authorizationEndDate, 'Ngày hết hiệu lực của VBUQ không được để trống!'],
  ])

/** What keeps a holder from being sent. */
export const faultOf = (holder: RoleHolder, login: Login = 'needed'): Fault =>
  validatePhoto(holder) ??
  validateIdentity(holder) ??
  validateServiceInfo(holder, login) ??
  (isAuthorized(holder) ? _validateAuthInfo(holder) : undefined)

/** What keeps the holders of a page from being sent; `shown` is the role whose fields are on the screen. */
export function checkHolders(holders: RoleHolder[], shown: number): Fault {
  const representatives = holders.filter(({ role }) => pageOf(role) === 'pageRepresentative')
  const areTwo = representatives.length > 1
  for (const holder of holders) {
    const isUnseen = holder.role !== shown
    const login = holder.role === keys.authorizedChiefAccountant ? 'none' : areTwo ? 'optional' : 'needed'
    const fault = faultOf(holder, login)
    if (fault && holder.role === keys.legalRepresentative) {
      if (isUnseen) return 'Thiếu thông tin Người đại diện theo pháp luật'
      return isValidNationality(holder) ? fault : 'Vui lòng kiểm tra lại Quốc tịch Người đại diện'
    }
    if (fault && holder.role === keys.authorizedRepresentative && isUnseen) {
      return 'Thiếu thông tin Người đại diện theo uỷ quyền'
    }
    if (fault) return fault
  }
  return areTwo ? validateQeltoUsers(representatives.map(({ qeltoUser }) => qeltoUser)) : undefined
}

const typed = [
  'fullName',
  'address',
  'nationality',
  'identityPaperNumber',
  'issuedAddress',
  'email',
  'phone',
  'authorizationDoc',
  'authorizationStartDate',
  'authorizationEndDate',
  'dateOfBirth',
  'issuedDate',
] as const

/** Whether anything has been entered of the person whom the chief accountant has authorised. */
export const isHaveDataAuthChief = (holder: RoleHolder) =>
  typed.some(field => !isBlank(holder[field])) || typeof holder.gender === 'number'
