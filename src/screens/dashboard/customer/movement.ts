import { dayjs } from '#/utils/dates'
import type { CustomerMovementRow } from './customerTypes'
import { sumCounts } from './sumCounts'

/** Returns the previous month as "MM/YYYY". */
export const previousMonth = () => dayjs().subtract(1, 'month').format('MM/YYYY')

export const isYear = (time: string) => !time.includes('/')

/** Returns the chart data for the six months up to `time`. If `time` is a year, returns four years. */
export function movementChart(rows: readonly CustomerMovementRow[], time: string) {
  const byYear = isYear(time)
  const end = dayjs(time, byYear ? 'YYYY' : 'MM/YYYY')
  const past = byYear ? [3, 2, 1, 0] : [5, 4, 3, 2, 1, 0]
  const periods = past.map(count => end.subtract(count, byYear ? 'year' : 'month'))
  const rowsOf = (period: dayjs.Dayjs) =>
    rows.filter(({ month, year }) =>
      byYear ? year === period.format('YYYY') : month === period.format('YYYYMM'),
    )
  const line = (of: 'Cst' | 'Txn') =>
    periods.map((period, x) => ({
      x,
      y: sumCounts(rowsOf(period), `nbr${of}Qelto${byYear ? 'YTD' : 'MTD'}`),
    }))
  return {
    labels: periods.map(period => period.format(byYear ? 'YYYY' : 'MM/YYYY')),
    valueCustomer: line('Cst'),
    valueTransfer: line('Txn'),
  }
}
