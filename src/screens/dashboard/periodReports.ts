/*
 * Turns the JSON rows of a periodic report into the arrays that the balance and income charts
 * draw. Both converters parse and sort the rows first, then cut weekly reports to four entries,
 * and scale the amounts to two decimals. Values and labels come from the same rows in the same
 * order, so equal indexes belong together.
 */
import { dayjs } from '#/utils/dates'
import { roundHalfUp } from '#/utils/numbers'
import { asPeriodRows, type PeriodReport, type PeriodRow } from './reportTypes'

/** The balance (`line`) and its net change (`bar`) in each period. */
export type BalanceChart = { line: number[]; bar: number[]; barColors: string[]; barLegends: string[] }

/** Converts a report to charts of loans ("DUNO") and deposits ("HDV"), in billions. */
export function convertRevenueDashboardData(reply: PeriodReport): {
  DUNO: Partial<BalanceChart>
  HDV: Partial<BalanceChart>
} {
  // A report without content gives charts without arrays, whereas the JSON "[]" gives charts with
  // empty arrays.
  if (!reply.dashboardValue) return { DUNO: {}, HDV: {} }
  const rows = lastWeeks(parseRows(reply), reply.type)
  // Takes both column names because deposits use `HUYDONG` for the balance but `HDV_NET` for the
  // change. A change of 0 counts as positive.
  const chart = (balance: 'DUNO' | 'HUYDONG', net: 'DUNO_NET' | 'HDV_NET') => ({
    line: rows.map(row => scale(row[balance], 1e9)),
    bar: rows.map(row => scale(row[net], 1e9)),
    barColors: rows.map(row => (row[net] < 0 ? '#FF3446' : '#58CF8D')),
    barLegends: rows.map(row => periodText(row, reply.type)),
  })
  return { DUNO: chart('DUNO', 'DUNO_NET'), HDV: chart('HUYDONG', 'HDV_NET') }
}

const incomeFields = { TRR: 'DTTTRR', SRR: 'DTTSRR', TRR_TBT: 'DTTTRR_TBT' } as const

/** Converts a report to a chart of one income type, in millions. */
export function convertIncomeData([report]: PeriodReport[], revenueType: keyof typeof incomeFields) {
  // If a period has several rows, the last one counts.
  const amounts = new Map<string, number>()
  for (const row of report ? parseRows(report) : []) {
    // Setting an existing label again replaces the amount but keeps the label's place in the map,
    // so the sorted order survives.
    amounts.set(periodText(row, report?.type), scale(row[incomeFields[revenueType]], 1e6))
  }
  // Cut only after merging, so that repeated rows of one week don't use up the four places.
  const shown = lastWeeks([...amounts], report?.type)
  return { dataLine: shown.map(([, amount]) => amount), labels: shown.map(([label]) => label) }
}

function parseRows({ type, dashboardValue }: PeriodReport): PeriodRow[] {
  const rows = asPeriodRows(JSON.parse(dashboardValue || '[]'))
  // Oldest day first, unlike the two descending sorts below. The sort is stable, so rows of the
  // same day stay in the order of the JSON, which decides the one that counts.
  if (type === 'DAILY') return rows.sort((a, b) => dayjs(a.DATA_DATE).diff(b.DATA_DATE))
  if (type === 'WEEKLY') return rows.sort((a, b) => b.WEEK - a.WEEK)
  if (type === 'MONTHLY') return rows.sort((a, b) => b.MONTH - a.MONTH)
  return rows
}

function lastWeeks<Row>(rows: Row[], type: PeriodReport['type']) {
  // Relies on the descending order from `parseRows`: of weeks 6 to 1, it keeps 4, 3, 2 and 1.
  return type === 'WEEKLY' ? rows.slice(-4) : rows
}

function periodText(row: PeriodRow, type: PeriodReport['type']) {
  if (type === 'DAILY') return dayjs(row.DATA_DATE).format('DD/MM')
  if (type === 'MONTHLY') return dayjs(row.DATA_DATE).format('MM/YYYY')
  // Also used if the type is missing or unknown. The result looks like "04/03-14/03".
  return [row.DATA_START_DATE, row.DATA_END_DATE].map(date => dayjs(date).format('DD/MM')).join('-')
}

const scale = (amount: number, unit: number) => roundHalfUp(amount / unit, 2)
