import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asRecord, asText, maybeText } from '#/api/readers'

const { MS_CATEGORY } = ApiEndpoints

const asInterestRateRow = asRecord({
  /** Which series of rates the row belongs to; "DATE" carries nothing but the date of them all. */
  id: asText,
  /** A number of days ("D") or months ("M"), or "R" for every other term. */
  term: maybeText,
  interestRate: maybeText,
  date: maybeText,
})

export type InterestRateRow = ReturnType<typeof asInterestRateRow>

export const interestApi = {
  fetchInterestData: ({ value, currency, code }: { value: string; currency: string; code: string }) =>
    apiClient.get(MS_CATEGORY.INTEREST_RATE, { value, currency, code }).then(asList(asInterestRateRow)),
}
