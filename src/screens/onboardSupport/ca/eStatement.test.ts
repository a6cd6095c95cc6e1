import { expect, test } from 'vitest'
import { dayjs } from '#/utils/dates'
import { asServiceCADetail } from '../onboardSupportTypes'
import { eStatementFault, eStatementOf } from './eStatement'
import { isEmail } from './rules'
import { rowFaults } from './validateRows'

const day = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY')

test.each([
  [[], '', '', ''],
  [['a'], 'D', day(0), ''],
  [['a'], '', day(0), 'Tần suất nhận sổ phụ không được để trống!'],
  [['a'], '', day(-1), 'Ngày bắt đầu không nhỏ hơn ngày hiện tại!'],
  [['a'], 'D', '31/02/2030', 'Ngày bắt đầu không hợp lệ'],
  [['a'], 'D', '', 'Ngày bắt đầu không được để trống!'],
])('e-statements to %j, every "%s" from "%s" on: "%s"', (emails, frequency, startDate, fault) => {
  expect(eStatementFault({ emails, frequency, startDate })).toBe(fault)
})

test.each([undefined, null, 'soon'])('they begin today where the server says %s', startDate => {
  expect(eStatementOf(asServiceCADetail({ startDate }))).toEqual({
    emails: [],
    frequency: '',
    startDate: day(0),
  })
})

test('addresses must be right and differ by more than their case', () => {
  const rules = { isValid: isEmail, invalid: 'wrong', duplicate: 'twice' }
  const texts = ['an@a.vn', ' An@A.vn ', '', '', '1n@a.vn']
  expect(rowFaults(texts, rules)).toEqual(['twice', 'twice', '', '', 'wrong'])
})
