import { asCount, asList, asRecord, asText, asTextOrNumber, maybeNumber, orEmpty } from '#/api/readers'

export type KpiPeriod = 'monthly' | 'daily'

export type KpiQuery = {
  rmCode: string
  /** The end date, as "DD/MM/YYYY" or "MM/YYYY". */
  toDate: string
  rsId: string
  scope: 'VIEW'
  divisionCode: string
}

export const asKpiSummary = orEmpty(
  asRecord({
    /** Empty if the RM has no ranking. */
    rankCode: asText,
    kpiRankingCategories: asList(asRecord({ hightValue: asCount, color: asText })),
    sumPointEntrust: asCount,
    sumPointStand: asCount,
  }),
)
export type KpiSummaryDTO = ReturnType<typeof asKpiSummary>

export const asKpiSummaryPoint = asRecord({ bussinessDate: asTextOrNumber, sumPointEntrust: asCount })
export type KpiSummaryPointDTO = ReturnType<typeof asKpiSummaryPoint>

export const asKpiAvg = orEmpty(asRecord({ rmCode: asText, noOfMonths: asCount, avgPointEntrust: asCount }))
export type KpiAvgDTO = ReturnType<typeof asKpiAvg>

/** An RM's figures for one KPI in one period. */
export const asKpiDetailRow = asRecord({
  itemCode: asText,
  itemName: asText,
  /** Day or month of the figures, such as "2025-12-31" or "12/2025". */
  bussiessDate: asTextOrNumber,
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
