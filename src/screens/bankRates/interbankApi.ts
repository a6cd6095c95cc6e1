import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asRecord, asText, asTextOrNumber, maybeText, orEmpty } from '#/api/readers'

/** Interbank prices of a currency. The number 0 means that there is no price. */
const asInterbankRateRow = asRecord({
  currency: asText,
  bidValue: asTextOrNumber,
  offerValue: asTextOrNumber,
})

export type InterbankRateRow = ReturnType<typeof asInterbankRateRow>

/** Differences between the interbank rates and a region's exchange rates for customers. */
const asExchangeOutput = asRecord({
  area: asText,
  khdnUsd: asText,
  khdnForeignUsd: asText,
  khcnUsd: asText,
  khcnForeignUsd: asText,
})

export type ExchangeOutput = ReturnType<typeof asExchangeOutput>

const asDirectionalBoundary = orEmpty(
  asRecord({ month: maybeText, exchangeOutputs: asList(asExchangeOutput) }),
)

export type DirectionalBoundary = ReturnType<typeof asDirectionalBoundary>

/** Converts the response to the HTML texts that explain the interbank rates. */
const asTemplates = (response: unknown) =>
  Array.isArray(response) ? response.map(orEmpty(asRecord({ content: asText }))) : []

const { MS_CATEGORY } = ApiEndpoints

export const interbankApi = {
  fetchInterbankData: () => apiClient.get(MS_CATEGORY.INTERBANK_RATE).then(asList(asInterbankRateRow)),

  fetchInterbankTemplate: (query: { type: string; refType: string }) =>
    apiClient.get(MS_CATEGORY.INTERBANK_RATE_TEMPLATE, query).then(asTemplates),

  fetchBoundaryData: () => apiClient.get(MS_CATEGORY.INTERBANK_RATE_BOUNDARY).then(asDirectionalBoundary),
}
