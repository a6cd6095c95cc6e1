import { dayjs } from '#/utils/dates'
import { parseReportDate } from './parseReportDate'
import type { TopCustomer } from './reportTypes'

/** Date formats for the day and the month in column titles. */
export type TitleFormats = { day: string; month: string }

type FigureColumn = {
  title: string
  /** The server's name for this column. If omitted, the column can't be sorted. */
  orderBy?: string
  /** This column's period: 0 = day, 1 = month, 2 = year. */
  historyDepth: number
}

/**
 * Returns the columns for the amounts and their changes. The dates in the titles are based on the first
 * customer's report date.
 */
export function figureColumns([first]: TopCustomer[], { day, month }: TitleFormats): FigureColumn[] {
  const date = parseReportDate(first?.D_SNAPSHOT_DT) ?? dayjs()
  const before = (unit: 'day' | 'month' | 'year', format: string) => date.subtract(1, unit).format(format)
  return [
    { title: `Hôm nay(${date.format(day)})`, orderBy: 'DAY', historyDepth: 0 },
    { title: `Hôm trước(${before('day', day)})`, historyDepth: 0 },
    { title: `Tháng trước(T${before('month', month)})`, historyDepth: 1 },
    { title: `Năm trước(${before('year', 'YYYY')})`, historyDepth: 2 },
    { title: '(+/-)/Ngày', orderBy: 'NET_DAY', historyDepth: 0 },
    { title: '(+/-)/Tháng', orderBy: 'NET_MON', historyDepth: 1 },
    { title: '(+/-)/Năm', orderBy: 'NET_YEAR', historyDepth: 2 },
  ]
}
