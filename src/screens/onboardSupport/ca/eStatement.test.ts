import { expect, test } from 'vitest'
import { dayjs } from '#/utils/dates'
import { asServiceCADetail } from '../onboardSupportTypes'
import { eStatementOf, validateEStatement } from './eStatement'
import { isEmail } from './rules'
import { validateRows } from './validateRows'

const day = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY')

test.each([
  [[], '', '', ''],
  [['a'], 'D', day(0), ''],
  [['a'], '', day(0), 'Tần suất nhận sổ phụ không được để trống!'],
  [['a'], '', day(-1), 'Ngày bắt đầu không nhỏ hơn ngày hiện tại!'],
  [['a'], 'D', '31/02/2030', 'Ngày bắt đầu không hợp lệ'],
  [['a'], 'D', '', 'Ngày bắt đầu không được để trống!'],
])(
  'settings with recipients %j, frequency "%s" and start date "%s" show the error "%s"',
  (emails, frequency, startDate, error) => {
    expect(validateEStatement({ emails, frequency, startDate })).toBe(error)
  },
)

test.each([undefined, null, 'soon'])(
  'e-statements start today if the server sends %s as the start date',
  startDate => {
    expect(eStatementOf(asServiceCADetail({ startDate }))).toEqual({
      emails: [],
      frequency: '',
      startDate: day(0),
    })
  },
)

test('rejects invalid email addresses, and duplicates that differ only in case', () => {
  const rules = { isValid: isEmail, invalid: 'wrong', duplicate: 'twice' }
  const texts = ['an@a.vn', ' An@A.vn ', '', '', '1n@a.vn']
  expect(validateRows(texts, rules)).toEqual(['twice', 'twice', '', '', 'wrong'])
})
