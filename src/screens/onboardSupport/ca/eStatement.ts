import { dayjs } from '#/utils/dates'
import type { ServiceCADetail } from '../onboardSupportTypes'
import { validateDay } from './rules'

/** Labels for how often e-statements are sent. The keys are the server's codes. */
export const frequencies: Record<string, string> = { D: 'Hàng ngày', W: 'Hàng tuần', M: 'Hàng tháng' }

/** Settings for the e-statements of an account. `startDate` is "DD/MM/YYYY". */
export type EStatement = { emails: string[]; frequency: string; startDate: string }

const formatDay = (day: dayjs.Dayjs) => day.format('DD/MM/YYYY')

export function eStatementOf({
  infoAccountNumbers,
  receiveFrequency,
  startDate,
}: ServiceCADetail): EStatement {
  const start = dayjs(startDate)
  return {
    emails: infoAccountNumbers[0]?.email ?? [],
    frequency: receiveFrequency,
    startDate: formatDay(startDate && start.isValid() ? start : dayjs()),
  }
}

export const emptyEStatement = (): EStatement => ({
  emails: [],
  frequency: '',
  startDate: formatDay(dayjs()),
})

export const validateStartDate = (text: string) =>
  validateDay(text, {
    empty: 'Ngày bắt đầu không được để trống!',
    invalid: 'Ngày bắt đầu không hợp lệ',
    past: 'Ngày bắt đầu không nhỏ hơn ngày hiện tại!',
  })

/**
 * Returns the error message for invalid settings, or "" if they are valid. Settings without recipients are
 * always valid.
 */
export function validateEStatement({ emails, frequency, startDate }: EStatement) {
  if (emails.length === 0) return ''
  return validateStartDate(startDate) || (frequency ? '' : 'Tần suất nhận sổ phụ không được để trống!')
}
