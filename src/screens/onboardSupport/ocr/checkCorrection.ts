import { dayjs } from '#/utils/dates'
import { VIETNAMESE_LETTERS } from '#/utils/text'
import { parseTypedDay } from '#/utils/typedDay'
import type { Corrections } from '../onboardSupportTypes'

export type CorrectionError = { title: string; message: string }

const again = 'Vui lòng nhập lại'

/** For each field, a function that returns an error if the text is invalid. */
const formatRules: Record<keyof Corrections, (text: string) => CorrectionError | false> = {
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
    const day = parseTypedDay(text)
    if (!day) return { title, message: again }
    const message = 'Vui lòng không nhập ngày sinh lớn hơn ngày hiện tại!'
    return dayjs(day).isAfter(dayjs()) && { title, message }
  },
}

/** Returns an error if a correction is invalid or repeats the text that OCR read. */
export function checkCorrection(field: keyof Corrections, text: string, ocrText?: string | null) {
  const formatError = formatRules[field](text)
  if (formatError) return formatError
  return text === ocrText ? { title: 'Nội dung chỉnh sửa trùng với OCR đọc!', message: again } : undefined
}
