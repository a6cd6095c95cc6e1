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

export type KpiSummaryDTO = {
  /** Empty while the RM has no ranking. */
  rankCode?: string | null
  kpiRankingCategories?: { hightValue: number; color: string }[] | null
  sumPointEntrust?: number | null
  sumPointStand?: number | null
}

export type KpiSummaryPointDTO = { bussinessDate: string; sumPointEntrust?: number | null }

export type KpiAvgDTO = {
  rmCode?: string | null
  noOfMonths?: number | null
  avgPointEntrust?: number | null
}

/** One KPI item of an RM in one period. */
export type KpiDetailRowDTO = {
  itemCode: string
  itemName: string
  /** A date, of a month "MM/YYYY". */
  bussiessDate?: string | null
  month?: number | null
  year?: number | null
  value?: number | null
  entrustValue?: number | null
  entrustPoint?: number | null
  minValue?: number | null
  maxValue?: number | null
  unitName?: string | null
}
