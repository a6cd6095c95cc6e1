import { VIETNAMESE_LETTERS } from '#/utils/text'
import type { ChiefAccountant } from '../onboardSupportTypes'
import { genders } from './genders'
import type { Option } from './Picker'
import { dayFault, isEmail } from './rules'

/** Whether the enterprise has a chief accountant. */
export const HAS = '2'
export const HAS_AFTER = '1'
export const NO = '3'

export const answers: Option[] = [
  { key: HAS, value: 'Có' },
  { key: HAS_AFTER, value: 'Cam kết bổ sung sau' },
  { key: NO, value: 'Không' },
]

const papers: Option[] = [
  { key: 'CMTND', value: 'CMND' },
  { key: 'CCCD', value: 'CCCD' },
  { key: 'HO.CHIEU', value: 'Hộ chiếu' },
  { key: 'CMT.SY.QUAN', value: 'CMT quân đội' },
  { key: 'KHAC', value: 'Khác' },
]

type TextRule = {
  maxLength: number
  keyboardType?: 'number-pad'
  isKept: (text: string) => boolean
  broken: string
  /** What the check of the whole card says instead. */
  brokenInCheck?: string
}

export type AccountantField = {
  name: Exclude<keyof ChiefAccountant, 'infoChfAccountant'>
  label: string
  empty: string
} & (
  | { kind: 'choice'; options: Option[]; prompt: string }
  | { kind: 'day'; invalid: string; future: string }
  | ({ kind: 'text' } & TextRule)
)

const placeName = new RegExp(`^[a-z\\d${VIETNAMESE_LETTERS}./\\s-]+$`, 'i')
const isPlaceName = (text: string) => placeName.test(text.normalize('NFC'))

/** In pairs, as the card shows them. */
export const accountantFields: (AccountantField | null)[] = [
  {
    name: 'representNameChfAccountant',
    label: 'Họ và tên',
    kind: 'text',
    maxLength: 35,
    empty: 'Họ tên không được để trống!',
    isKept: text => /^[a-z\s]+$/i.test(text),
    broken: 'Định dạng họ tên không hợp lệ!',
  },
  {
    name: 'genderChfAccountant',
    label: 'Giới tính',
    kind: 'choice',
    options: genders,
    prompt: 'Chọn giới tính',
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
    options: papers,
    prompt: 'Chọn loại giấy tờ',
    empty: 'Loại giấy tờ không được để trống!',
  },
  {
    name: 'idCodeChfAccountant',
    label: 'Số giấy tờ',
    kind: 'text',
    maxLength: 13,
    empty: 'Số giấy tờ không được để trống!',
    isKept: text => /^[a-z\d]+$/i.test(text),
    broken: 'Vui lòng không nhập ký tự đặc biệt, chữ tiếng Việt và dấu cách!',
    brokenInCheck: 'Vui lòng không nhập ký tự đặc biệt và chữ tiếng Việt!',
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
    isKept: isPlaceName,
    broken: 'Vui lòng nhập chữ, số, chữ tiếng việt và kí tự -/. !',
  },
  {
    name: 'addressChfAccountant',
    label: 'Địa chỉ',
    kind: 'text',
    maxLength: 65,
    empty: 'Địa chỉ không được để trống!',
    isKept: isPlaceName,
    broken: 'Vui lòng nhập chữ, số, chữ tiếng việt và kí tự -/.',
    brokenInCheck: 'Vui lòng nhập chữ, số, chữ tiếng việt và kí tự -/. !',
  },
  {
    name: 'phoneNoChfAccountant',
    label: 'Số điện thoại',
    kind: 'text',
    maxLength: 40,
    keyboardType: 'number-pad',
    empty: 'Số điện thoại không được để trống!',
    isKept: text => /(?:0|84)[35789]+\d{8}\b/.test(text),
    broken: 'Số điện thoại không đúng định dạng!',
  },
  {
    name: 'emailChfAccountant',
    label: 'Email',
    kind: 'text',
    maxLength: 64,
    empty: 'Email không được để trống!',
    isKept: isEmail,
    broken: 'Email không đúng định dạng!',
  },
]

/** What is wrong with a value, "" when nothing is. */
export function faultOf(field: AccountantField, text: string, isWholeCheck = false) {
  if (field.kind === 'day') return dayFault(text, field)
  if (!text) return field.empty
  if (field.kind === 'choice' || field.isKept(text)) return ''
  return (isWholeCheck && field.brokenInCheck) || field.broken
}
