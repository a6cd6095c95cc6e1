import { groupBy } from '../grouping'
import { reportDay } from '../parseReportDate'
import type { KpiAvgDTO, KpiDetailRowDTO, KpiPeriod, KpiSummaryDTO, KpiSummaryPointDTO } from './kpiTypes'

/** How many points the dial of the total score reaches to. */
export const HIGHEST_SCORE = 200

/** The bands of the dial, each with the part of the arc where it ends. */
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

/** The score of each period, in the order received. */
export function convertKPISummary4MonthDashboardData(
  points: KpiSummaryPointDTO[] = [],
  period: KpiPeriod | '' = '',
) {
  const format = period === 'monthly' ? 'M/YY' : 'DD/MM'
  return {
    isEmpty: points.length === 0,
    dataChart: {
      label: points.map(({ bussinessDate }) => reportDay(bussinessDate)?.format(format) ?? ''),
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

/** The rows of each KPI item. As everywhere, keys that are whole numbers come first, in rising order. */
export function convertKPIDetailDashboardData(rows: KpiDetailRowDTO[] = []) {
  return { isEmpty: rows.length === 0, dataChart: groupBy(rows, ({ itemCode }) => itemCode) }
}
