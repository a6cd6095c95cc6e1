import type { ChartOption } from '#/platform/charts/chartOption'
import { AppConstants } from '#/utils/constants'
import { parseReportDate } from '../parseReportDate'
import type { BusinessChartRow } from '../reportTypes'

/** Loans, deposits ("depo") and guarantees ("md"). */
export type BalanceKind = 'loan' | 'depo' | 'md'

const series = {
  loan: { name: 'Dư nợ TĐ (tỷ đồng)', balance: 'BAL_LOAN_T', net: 'NET_LOAN' },
  depo: { name: 'HĐV TĐ (tỷ đồng)', balance: 'BAL_DEPO_T', net: 'NET_DEPO' },
  md: { name: 'Bảo lãnh TĐ (tỷ đồng)', balance: 'BAL_MD_T', net: 'NET_MD' },
} as const

const NET = 'Tăng/giảm NET (tỷ đồng)'
const GREEN = '#66bb6a'
const RED = '#f44336'

/** Builds a chart with a line for the balance and bars for its net change. */
export function balanceChart(
  kind: BalanceKind,
  rows: BusinessChartRow[],
  dateType: string,
): ChartOption | undefined {
  if (rows.length === 0) return
  const { name, balance, net } = series[kind]
  return {
    legend: { data: [name, NET] },
    // On a narrow screen, the legend takes two lines.
    media: [{ query: { maxWidth: 310 }, option: { grid: { top: 60 } } }, { option: { grid: { top: 40 } } }],
    series: [
      {
        barWidth: 30,
        color: GREEN,
        data: rows.map(row => ({
          itemStyle: { color: row[net] > 0 ? GREEN : RED },
          value: billions(row[net]),
        })),
        name: NET,
        type: 'bar',
      },
      {
        color: '#5E81F4',
        data: rows.map(row => billions(row[balance])),
        label: { position: 'top', show: true },
        labelLayout: { hideOverlap: true },
        name,
        type: 'line',
      },
    ],
    tooltip: { trigger: 'axis' },
    xAxis: {
      axisLabel: { fontSize: 10, interval: 0, overflow: 'break', width: 50 },
      data: rows.map(row => convertLabel(row.D_SNAPSHOT_DT, dateType)),
      type: 'category',
    },
    yAxis: { axisLine: { show: true }, type: 'value' },
  }
}

function billions(amount: number) {
  return Number((amount / AppConstants.TypeCurrency.BILLION).toFixed(2)) || 0
}

/** Returns the label of a period. A week is shown from Monday to Saturday, for example "21/12-26/12". */
export function convertLabel(day: string, dateType: string) {
  const date = parseReportDate(day)
  if (!date) return day
  switch (dateType) {
    case 'DAY':
      return day
    case 'WEEK':
      return [date.day(1), date.day(6)].map(end => end.format('DD/MM')).join('-')
    case 'MONTH':
      return date.format('MM/YYYY')
    default:
      return date.format('YYYY')
  }
}
