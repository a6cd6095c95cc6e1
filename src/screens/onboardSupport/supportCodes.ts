import type { CommonItem } from '#/api/loginTypes'
import { COLORS, colors } from '#/theme/tokens'

type Code = string | null | undefined

const unknown = 'Không xác định'

const statuses: Record<string, { text: string; color: string }> = {
  '01': { text: 'Đang chờ xử lý', color: colors.black },
  '02': { text: 'Đang chờ phê duyệt', color: COLORS.blue500 },
  '03': { text: 'Từ chối phê duyệt', color: COLORS.primaryRed },
  '04': { text: 'Đã phê duyệt', color: COLORS.primaryGreen },
  '05': { text: 'Hoàn thành', color: COLORS.primaryGreen },
}

/** Returns the label and colour for the status of a support request. */
export const statusOf = (code: Code) => statuses[code ?? ''] ?? { text: unknown, color: colors.black }

const steps: Record<string, string> = {
  '01': 'OCR giấy ĐKKD',
  '02': 'Ekyc người đại diện',
  '03': 'Tạo Code khách hàng',
  '04': 'Tạo tài khoản thanh toán',
  '05': 'Tạo Corp QELTO',
  '06': 'Tạo User QELTO',
  '07': 'Ký CA hợp đồng sử dụng dịch vụ',
}

/** Returns the label that the list of support requests shows for a registration step. */
export const stepOf = (code: Code) => steps[code ?? ''] ?? unknown

/** Returns the name of the item with this code. If several items have the code, the last one counts. */
export const codeName = (items: CommonItem[] | undefined, code: Code) =>
  items?.findLast(item => item.code === code)?.name ?? unknown
