import { expect, test } from 'vitest'
import { dayjs } from '#/utils/dates'
import { accountantFields, validateField } from './accountantFields'

const day = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY')

const noBlanks = 'Vui lòng không nhập ký tự đặc biệt, chữ tiếng Việt và dấu cách!'
const noComma = 'Vui lòng nhập chữ, số, chữ tiếng việt và kí tự -/.'

test.each([
  ['Họ và tên', 'Tran Thi Hanh', ''],
  ['Họ và tên', 'Trần Thị Hạnh', 'Định dạng họ tên không hợp lệ!'],
  ['Giới tính', '', 'Giới tính không được để trống!'],
  ['Ngày sinh', '29/02/2024', ''],
  ['Ngày sinh', '29/02/2023', 'Ngày sinh KTT không hợp lệ'],
  ['Ngày sinh', '12/03/20', 'Ngày sinh KTT không hợp lệ'],
  ['Ngày cấp', day(0), ''],
  ['Ngày cấp', day(1), 'Vui lòng không nhập ngày cấp lớn hơn ngày hiện tại!'],
  ['Số giấy tờ', 'B1234567', ''],
  ['Số giấy tờ', '0012 34', noBlanks, 'Vui lòng không nhập ký tự đặc biệt và chữ tiếng Việt!'],
  ['Nơi cấp', 'Thừa Thiên - Huế'.normalize('NFD'), ''],
  ['Địa chỉ', 'Số 18, Láng Hạ', noComma, `${noComma} !`],
  ['Số điện thoại', '0912640385', ''],
  ['Số điện thoại', '+84912640385', ''],
  ['Số điện thoại', '0112640385', 'Số điện thoại không đúng định dạng!'],
  ['Email', 'hanh.ktt@songxanh.example', ''],
  ['Email', 'h@songxanh.example', 'Email không đúng định dạng!'],
  ['Email', 'hanh_ktt@songxanh.example', 'Email không đúng định dạng!'],
  ['Email', 'hanh@songxanh', 'Email không đúng định dạng!'],
])(
  'field "%s" with the text "%s" shows the error "%s"',
  (label, text, errorOnBlur, errorOnSend = errorOnBlur) => {
    const field = accountantFields.find(field => field?.label === label)
    if (!field) throw new Error(label)
    expect([validateField(field, text), validateField(field, text, true)]).toEqual([errorOnBlur, errorOnSend])
  },
)
