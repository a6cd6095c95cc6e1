import { dayjs } from '#/utils/dates'
import { VIETNAMESE_LETTERS } from '#/utils/text'
import { readDay } from '#/utils/typedDay'
import type { Corrections } from '../onboardSupportTypes'

export type Refusal = { title: string; message: string }

const again = 'Vui lòng nhập lại'

/** What each correction must look like, and what is said of others. */
const forms: Record<keyof Corrections, (text: string) => Refusal | false> = {
  mst: text =>
    !/^\d{10}$/.test(text) && {
      title: 'Mã ĐKKD không hợp lệ',
      message: 'Vui lòng nhập đúng 10 kí tự, không chứa kí tự đặc biệt và khoảng trắng!',
    },
  name: text =>
    !new RegExp(`^[a-z\\d${VIETNAMESE_LETTERS}./\\s-]+$`).test(text.normalize('NFC').toLowerCase()) && {
      title: 'Họ tên NDD không hợp lệ',
      message: 'Vui lòng không nhập ký tự đặc biệt ngoại trừ .-/',
    },
  gttt: text =>
    !/^[a-zA-Z\d\s]+$/.test(text) && {
      title: 'Số GTTT không hợp lệ',
      message: 'Vui lòng không nhập ký tự đặc biệt và chữ tiếng Việt!',
    },
  date: text => {
    const title = 'Ngày sinh NĐD không hợp lệ'
    const day = readDay(text)
    if (!day) return { title, message: again }
    const message = 'Vui lòng không nhập ngày sinh lớn hơn ngày hiện tại!'
    return dayjs(day).isAfter(dayjs()) && { title, message }
  },
}

/** Why a correction is refused, if it is: for its form, or since it says what had been read already. */
export function checkCorrection(field: keyof Corrections, text: string, read?: string | null) {
  const refusal = forms[field](text)
  if (refusal) return refusal
  return text === read ? { title: 'Nội dung chỉnh sửa trùng với OCR đọc!', message: again } : undefined
}
