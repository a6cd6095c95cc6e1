import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

type Figure = string | number | null

export type InterbankRateRow = { currency?: string | null; bidValue?: Figure; offerValue?: Figure }

/** How far prices for customers may lie from the bank's own, by area, kind of customer and currency. */
export type ExchangeOutput = {
  area: string
  khdnUsd?: Figure
  khdnForeignUsd?: Figure
  khcnUsd?: Figure
  khcnForeignUsd?: Figure
}

export type DirectionalBoundary = { month?: string | null; exchangeOutputs?: ExchangeOutput[] | null }

/** A text that the bank keeps as HTML. */
export type TemplateConfig = { content?: string | null }

const { MS_CATEGORY } = ApiEndpoints

export const interbankApi = {
  fetchInterbankData: () => apiClient.get<InterbankRateRow[]>(MS_CATEGORY.INTERBANK_RATE),

  fetchInterbankTemplate: (query: { type: string; refType: string }) =>
    apiClient.get<TemplateConfig[]>(MS_CATEGORY.INTERBANK_RATE_TEMPLATE, query),

  fetchBoundaryData: () => apiClient.get<DirectionalBoundary>(MS_CATEGORY.INTERBANK_RATE_BOUNDARY),
}
