import { dayjs } from '#/utils/dates'
import type { ServiceCADetail } from '../onboardSupportTypes'
import { dayFault } from './rules'

/** How often an e-statement can come. */
export const frequencies: Record<string, string> = { D: 'Hàng ngày', W: 'Hàng tuần', M: 'Hàng tháng' }

/** Who gets the e-statement of an account, how often ("" while nothing is chosen) and from which day on, as typed. */
export type EStatement = { emails: string[]; frequency: string; startDate: string }

const written = (day: dayjs.Dayjs) => day.format('DD/MM/YYYY')

export function eStatementOf({
  infoAccountNumbers,
  receiveFrequency,
  startDate,
}: ServiceCADetail): EStatement {
  const start = dayjs(startDate)
  return {
    emails: infoAccountNumbers[0]?.email ?? [],
    frequency: receiveFrequency,
    startDate: written(startDate && start.isValid() ? start : dayjs()),
  }
}

export const noEStatement = (): EStatement => ({ emails: [], frequency: '', startDate: written(dayjs()) })

export const startFault = (text: string) =>
  dayFault(text, {
    empty: 'Ngày bắt đầu không được để trống!',
    invalid: 'Ngày bắt đầu không hợp lệ',
    past: 'Ngày bắt đầu không nhỏ hơn ngày hiện tại!',
  })

/** Why the registration cannot be sent, "" when it can: as none at all, too. */
export function eStatementFault({ emails, frequency, startDate }: EStatement) {
  if (emails.length === 0) return ''
  return startFault(startDate) || (frequency ? '' : 'Tần suất nhận sổ phụ không được để trống!')
}
