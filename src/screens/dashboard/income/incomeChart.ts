/*
 * Turns one row of income figures into the options of a five-point line chart, or into undefined
 * if there is nothing to draw.
 */
import type { ChartOption } from '#/platform/charts/chartOption'
import { checkNull } from '#/utils/empty'
import { formatCurrentFroundToFixed } from '#/utils/numbers'
import type { IncomeChartDTO } from '../reportTypes'

export const INCOME_COLOR = '#FFA95A'

/**
 * Drawing order from left to right. Each name completes a BAL_ and a DAY_ key, so a point and its
 * axis label share an index. Outside 'DAY', "31/05/2024" is cut to "05/2024".
 */
const periods = ['T4', 'T3', 'T2', 'T1', 'T'] as const

/** Builds a line chart of the last five periods. */
export function incomeChart(row: IncomeChartDTO | undefined, dateType: string): ChartOption | undefined {
  // BAL_T1 alone decides whether there is a chart. Another missing balance is drawn at 0.
  if (!row || checkNull(row.BAL_T1)) return
  return {
    grid: { top: 25 },
    series: {
      color: INCOME_COLOR,
      data: periods.map(period => {
        const value = row[`BAL_${period}`]
        const text = formatCurrentFroundToFixed({
          value,
          toFixed: 2,
          defaultValue: '0',
          hideUntilWhenDefault: true,
        })
        return { label: { formatter: text }, value: value ?? 0 }
      }),
      label: { position: 'top', show: true },
      lineStyle: { width: 1.6 },
      type: 'line',
    },
    xAxis: {
      // Daily figures are labelled "DD/MM/YYYY", and monthly ones "MM/YYYY".
      data: periods.map(period => row[`DAY_${period}`].slice(dateType === 'DAY' ? 0 : 3)),
      type: 'category',
    },
    yAxis: { show: false, type: 'value' },
  }
}
