import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asRecord, asSent, asText, maybeText, orEmpty } from '#/api/readers'

/** The number 0 stands for no price, the text "0" is one. */
const asInterbankRateRow = asRecord({ currency: asText, bidValue: asSent, offerValue: asSent })

export type InterbankRateRow = ReturnType<typeof asInterbankRateRow>

/** How far prices for customers may lie from the bank's own, by area, kind of customer and currency. */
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

/** Texts that the bank keeps as HTML, known by their places. Whatever is no list holds none. */
const asTemplates = (answer: unknown) =>
  Array.isArray(answer) ? answer.map(orEmpty(asRecord({ content: asText }))) : []

const { MS_CATEGORY } = ApiEndpoints

export const interbankApi = {
  fetchInterbankData: () => apiClient.get(MS_CATEGORY.INTERBANK_RATE).then(asList(asInterbankRateRow)),

  fetchInterbankTemplate: (query: { type: string; refType: string }) =>
    apiClient.get(MS_CATEGORY.INTERBANK_RATE_TEMPLATE, query).then(asTemplates),

  fetchBoundaryData: () => apiClient.get(MS_CATEGORY.INTERBANK_RATE_BOUNDARY).then(asDirectionalBoundary),
}
