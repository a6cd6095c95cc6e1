import { expect, test } from 'vitest'
import { dayjs } from '#/utils/dates'
import { checkCorrection } from './checkCorrection'

const sameAsOcr = 'Nội dung chỉnh sửa trùng với OCR đọc!'
const day = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY')

test.each([
  ['mst', '0108472615', undefined],
  ['mst', '010847261', 'Mã ĐKKD không hợp lệ'],
  ['mst', '010847261 ', 'Mã ĐKKD không hợp lệ'],
  ['mst', '0100000000', sameAsOcr],
  ['name', 'Nguyễn-Văn A. 2/3', undefined],
  ['name', 'Nguyễn Thị Ánh'.normalize('NFD'), undefined],
  ['name', 'VIỆT', undefined],
  ['name', 'a@b', 'Họ tên NDD không hợp lệ'],
  ['name', 'Việt', sameAsOcr],
  ['gttt', 'B 123456', undefined],
  ['gttt', 'Đ123456', 'Số GTTT không hợp lệ'],
  ['gttt', 'B1', sameAsOcr],
  ['date', day(0), undefined],
  ['date', day(1), 'Ngày sinh NĐD không hợp lệ'],
  ['date', '31/02/1990', 'Ngày sinh NĐD không hợp lệ'],
  ['date', '1/02/1990', 'Ngày sinh NĐD không hợp lệ'],
  ['date', '01/02/1990', sameAsOcr],
] as const)('field "%s" with the text "%s" shows the error %s', (field, text, title) => {
  const ocrTexts = { mst: '0100000000', name: 'Việt', gttt: 'B1', date: '01/02/1990' }
  expect(checkCorrection(field, text, ocrTexts[field])?.title).toBe(title)
})
