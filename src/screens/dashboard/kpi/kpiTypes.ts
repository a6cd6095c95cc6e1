import { asCount, asList, asRecord, asSent, asText, maybeNumber, orEmpty } from '#/api/readers'

/** How a KPI window is cut: four months or four days. */
export type KpiPeriod = 'monthly' | 'daily'

export type KpiQuery = {
  rmCode: string
  /** End of the window, "DD/MM/YYYY" or "MM/YYYY". */
  toDate: string
  rsId: string
  scope: 'VIEW'
  divisionCode: string
}

export const asKpiSummary = orEmpty(
  asRecord({
    /** Empty while the RM has no ranking. */
    rankCode: asText,
    kpiRankingCategories: asList(asRecord({ hightValue: asCount, color: asText })),
    sumPointEntrust: asCount,
    sumPointStand: asCount,
  }),
)
export type KpiSummaryDTO = ReturnType<typeof asKpiSummary>

export const asKpiSummaryPoint = asRecord({ bussinessDate: asSent, sumPointEntrust: asCount })
export type KpiSummaryPointDTO = ReturnType<typeof asKpiSummaryPoint>

export const asKpiAvg = orEmpty(asRecord({ rmCode: asText, noOfMonths: asCount, avgPointEntrust: asCount }))
export type KpiAvgDTO = ReturnType<typeof asKpiAvg>

/** One KPI item of an RM in one period. */
export const asKpiDetailRow = asRecord({
  itemCode: asText,
  itemName: asText,
  /** That of a month comes in no fixed form. */
  bussiessDate: asSent,
  month: asCount,
  year: asCount,
  value: asCount,
  entrustValue: maybeNumber,
  entrustPoint: asCount,
  minValue: maybeNumber,
  maxValue: maybeNumber,
  unitName: asText,
})
export type KpiDetailRowDTO = ReturnType<typeof asKpiDetailRow>
