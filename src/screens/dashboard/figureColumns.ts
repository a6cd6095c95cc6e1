import { dayjs } from '#/utils/dates'
import { reportDay } from './parseReportDate'
import type { TopCustomer } from './reportTypes'

/** How the titles write the day and the month of the figures. */
export type TitleFormats = { day: string; month: string }

type FigureColumn = {
  title: string
  /** What the server ranks by for this column. */
  orderBy?: string
  /** Left out where the figures do not go back so far: 1 a month, 2 a year. */
  reach: number
}

/** The balances of a top list and their changes, titled by the day that they are of. */
export function figureColumns([first]: TopCustomer[], { day, month }: TitleFormats): FigureColumn[] {
  const date = reportDay(first?.D_SNAPSHOT_DT) ?? dayjs()
  const before = (unit: 'day' | 'month' | 'year', format: string) => date.subtract(1, unit).format(format)
  return [
    { title: `Hôm nay(${date.format(day)})`, orderBy: 'DAY', reach: 0 },
    { title: `Hôm trước(${before('day', day)})`, reach: 0 },
    { title: `Tháng trước(T${before('month', month)})`, reach: 1 },
    { title: `Năm trước(${before('year', 'YYYY')})`, reach: 2 },
    { title: '(+/-)/Ngày', orderBy: 'NET_DAY', reach: 0 },
    { title: '(+/-)/Tháng', orderBy: 'NET_MON', reach: 1 },
    { title: '(+/-)/Năm', orderBy: 'NET_YEAR', reach: 2 },
  ]
}
