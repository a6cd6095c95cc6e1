import { VIETNAMESE_LETTERS } from '#/utils/text'
import type { ChiefAccountant } from '../onboardSupportTypes'
import { genders } from './genders'
import type { Option } from './Picker'
import { isEmail, validateDay } from './rules'

/** Codes for whether the company has a chief accountant: yes, not yet, no. */
export const HAS = '2'
export const HAS_AFTER = '1'
export const NO = '3'

export const answers: Option[] = [
  { key: HAS, value: 'Có' },
  { key: HAS_AFTER, value: 'Cam kết bổ sung sau' },
  { key: NO, value: 'Không' },
]

const idTypes: Option[] = [
  { key: 'CMTND', value: 'CMND' },
  { key: 'CCCD', value: 'CCCD' },
  { key: 'HO.CHIEU', value: 'Hộ chiếu' },
  { key: 'CMT.SY.QUAN', value: 'CMT quân đội' },
  { key: 'KHAC', value: 'Khác' },
]

type TextRule = {
  maxLength: number
  keyboardType?: 'number-pad' | 'email-address'
  isValid: (text: string) => boolean
  formatError: string
  /** Error message used instead of `formatError` when the whole form is validated before sending. */
  formatErrorOnSend?: string
}

export type AccountantField = {
  name: Exclude<keyof ChiefAccountant, 'infoChfAccountant'>
  label: string
  empty: string
} & (
  | { kind: 'choice'; options: Option[]; placeholder: string }
  | { kind: 'day'; invalid: string; future: string }
  | ({ kind: 'text' } & TextRule)
)

const placeName = new RegExp(`^[a-z\\d${VIETNAMESE_LETTERS}./\\s-]+$`, 'i')
const isPlaceName = (text: string) => placeName.test(text.normalize('NFC'))

export const MAX_EMAIL_LENGTH = 64

/** Form fields for the chief accountant's data, two per row. A null leaves a cell empty. */
export const accountantFields: (AccountantField | null)[] = [
  {
    name: 'representNameChfAccountant',
    label: 'Họ và tên',
    kind: 'text',
    maxLength: 35,
    empty: 'Họ tên không được để trống!',
    isValid: text => /^[a-z\s]+$/i.test(text),
    formatError: 'Định dạng họ tên không hợp lệ!',
  },
  {
    name: 'genderChfAccountant',
    label: 'Giới tính',
    kind: 'choice',
    options: genders,
    placeholder: 'Chọn giới tính',
    empty: 'Giới tính không được để trống!',
  },
  {
    name: 'dateOfBirthChfAccountant',
    label: 'Ngày sinh',
    kind: 'day',
    empty: 'Ngày sinh không được để trống!',
    invalid: 'Ngày sinh KTT không hợp lệ',
    future: 'Vui lòng không nhập ngày sinh lớn hơn ngày hiện tại!',
  },
  null,
  {
    name: 'idTypeChfAccountant',
    label: 'Loại giấy tờ',
    kind: 'choice',
    options: idTypes,
    placeholder: 'Chọn loại giấy tờ',
    empty: 'Loại giấy tờ không được để trống!',
  },
  {
    name: 'idCodeChfAccountant',
    label: 'Số giấy tờ',
    kind: 'text',
    maxLength: 13,
    empty: 'Số giấy tờ không được để trống!',
    isValid: text => /^[a-z\d]+$/i.test(text),
    formatError: 'Vui lòng không nhập ký tự đặc biệt, chữ tiếng Việt và dấu cách!',
    formatErrorOnSend: 'Vui lòng không nhập ký tự đặc biệt và chữ tiếng Việt!',
  },
  {
    name: 'dateOfIssueChfAccountant',
    label: 'Ngày cấp',
    kind: 'day',
    empty: 'Ngày cấp không được để trống!',
    invalid: 'Ngày cấp không hợp lệ',
    future: 'Vui lòng không nhập ngày cấp lớn hơn ngày hiện tại!',
  },
  {
    name: 'placeOfIssueChfAccountant',
    label: 'Nơi cấp',
    kind: 'text',
    maxLength: 65,
    empty: 'Nơi cấp không được để trống!',
    isValid: isPlaceName,
    formatError: 'Vui lòng nhập chữ, số, chữ tiếng việt và kí tự -/. !',
  },
  {
    name: 'addressChfAccountant',
    label: 'Địa chỉ',
    kind: 'text',
    maxLength: 65,
    empty: 'Địa chỉ không được để trống!',
    isValid: isPlaceName,
    formatError: 'Vui lòng nhập chữ, số, chữ tiếng việt và kí tự -/.',
    formatErrorOnSend: 'Vui lòng nhập chữ, số, chữ tiếng việt và kí tự -/. !',
  },
  {
    name: 'phoneNoChfAccountant',
    label: 'Số điện thoại',
    kind: 'text',
    maxLength: 40,
    keyboardType: 'number-pad',
    empty: 'Số điện thoại không được để trống!',
    isValid: text => /(?:0|84)[35789]+\d{8}\b/.test(text),
    formatError: 'Số điện thoại không đúng định dạng!',
  },
  {
    name: 'emailChfAccountant',
    label: 'Email',
    kind: 'text',
    maxLength: MAX_EMAIL_LENGTH,
    keyboardType: 'email-address',
    empty: 'Email không được để trống!',
    isValid: text => isEmail(text) && text.length <= MAX_EMAIL_LENGTH,
    formatError: 'Email không đúng định dạng!',
  },
]

/** Returns the error message for a field's value, or "" if it is valid. */
export function validateField(field: AccountantField, text: string, isSending = false) {
  if (field.kind === 'day') return validateDay(text, field)
  if (!text) return field.empty
  if (field.kind === 'choice' || field.isValid(text)) return ''
  return (isSending && field.formatErrorOnSend) || field.formatError
}
