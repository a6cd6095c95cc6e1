import { dayjs } from '#/utils/dates'
import { groupBy } from '../grouping'
import type { KpiAvgDTO, KpiDetailRowDTO, KpiPeriod, KpiSummaryDTO, KpiSummaryPointDTO } from './kpiTypes'

/** How many points the dial of the total score reaches to. */
export const HIGHEST_SCORE = 200

/** The bands of the dial, each with the part of the arc where it ends. */
type Bands = [number, string][]

export type KpiSummaryChart =
  | { isEmpty: true; dataChart: Bands }
  | { isEmpty: false; dataChart: Bands; sumPointEntrust: number; sumPointStand: number }

export function convertKPISummaryDashboardData(reply?: KpiSummaryDTO | null): KpiSummaryChart {
  if (!reply?.rankCode) return { isEmpty: true, dataChart: [] }
  return {
    isEmpty: false,
    dataChart: (reply.kpiRankingCategories ?? []).map(({ hightValue, color }) => [
      hightValue / HIGHEST_SCORE,
      color,
    ]),
    sumPointEntrust: reply.sumPointEntrust ?? 0,
    sumPointStand: reply.sumPointStand ?? 0,
  }
}

/** The score of each period, in the order received. */
export function convertKPISummary4MonthDashboardData(
  reply: KpiSummaryPointDTO[] | null = [],
  period: KpiPeriod | '' = '',
) {
  const points = reply ?? []
  const format = period === 'monthly' ? 'M/YY' : 'DD/MM'
  return {
    isEmpty: points.length === 0,
    dataChart: {
      label: points.map(({ bussinessDate }) => dayjs(bussinessDate).format(format)),
      value: points.map(({ sumPointEntrust }) => {
        const value = sumPointEntrust ?? 0
        return { value, label: { formatter: `${value}%` } }
      }),
    },
  }
}

export type KpiAverage =
  { isEmpty: true } | { isEmpty: false; rmCode: string; noOfMonths: number; avgPointEntrust: number }

export function convertKPIAvgData(reply?: KpiAvgDTO | null): KpiAverage {
  if (!reply?.rmCode) return { isEmpty: true }
  const { rmCode, noOfMonths, avgPointEntrust } = reply
  return { isEmpty: false, rmCode, noOfMonths: noOfMonths ?? 0, avgPointEntrust: avgPointEntrust ?? 0 }
}

/** The rows of each KPI item. As everywhere, keys that are whole numbers come first, in rising order. */
export function convertKPIDetailDashboardData(reply: KpiDetailRowDTO[] | null = []) {
  const rows = reply ?? []
  return { isEmpty: rows.length === 0, dataChart: groupBy(rows, ({ itemCode }) => itemCode) }
}
