import { groupBy } from '../grouping'
import { parseReportDate } from '../parseReportDate'
import type { KpiAvgDTO, KpiDetailRowDTO, KpiPeriod, KpiSummaryDTO, KpiSummaryPointDTO } from './kpiTypes'

/** Upper end of the gauge for the total KPI score. */
export const HIGHEST_SCORE = 200

/** The coloured bands of the gauge. `[0.5, "#FF0000"]` is a red band that ends halfway. */
type Bands = [number, string][]

export type KpiSummaryChart =
  | { isEmpty: true; dataChart: Bands }
  | { isEmpty: false; dataChart: Bands; sumPointEntrust: number; sumPointStand: number }

export function convertKPISummaryDashboardData(reply?: KpiSummaryDTO): KpiSummaryChart {
  if (!reply?.rankCode) return { isEmpty: true, dataChart: [] }
  return {
    isEmpty: false,
    dataChart: reply.kpiRankingCategories.map(({ hightValue, color }) => [hightValue / HIGHEST_SCORE, color]),
    sumPointEntrust: reply.sumPointEntrust,
    sumPointStand: reply.sumPointStand,
  }
}

/** Returns the total score of each period, in the order of the response. */
export function convertKPISummary4MonthDashboardData(
  points: KpiSummaryPointDTO[] = [],
  period: KpiPeriod | '' = '',
) {
  const format = period === 'monthly' ? 'M/YY' : 'DD/MM'
  return {
    isEmpty: points.length === 0,
    dataChart: {
      label: points.map(({ bussinessDate }) => parseReportDate(bussinessDate)?.format(format) ?? ''),
      value: points.map(({ sumPointEntrust: value }) => ({ value, label: { formatter: `${value}%` } })),
    },
  }
}

export type KpiAverage = { isEmpty: true } | ({ isEmpty: false } & KpiAvgDTO)

export function convertKPIAvgData(reply?: KpiAvgDTO): KpiAverage {
  if (!reply?.rmCode) return { isEmpty: true }
  const { rmCode, noOfMonths, avgPointEntrust } = reply
  return { isEmpty: false, rmCode, noOfMonths, avgPointEntrust }
}

/** Groups the rows by item code. Numeric item codes come first, in ascending order. */
export function convertKPIDetailDashboardData(rows: KpiDetailRowDTO[] = []) {
  return { isEmpty: rows.length === 0, dataChart: groupBy(rows, ({ itemCode }) => itemCode) }
}
