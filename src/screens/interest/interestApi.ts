import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asRecord, asText, maybeText } from '#/api/readers'

const { MS_CATEGORY } = ApiEndpoints

const asInterestRateRow = asRecord({
  /**
   * Kind of interest rate, such as "LTTSME." for prepaid interest. "DATE" marks the row with the date of the
   * last update.
   */
  id: asText,
  /** Term in days ("14D") or months ("3M"), or "R" for all other terms. */
  term: maybeText,
  interestRate: maybeText,
  date: maybeText,
})

export type InterestRateRow = ReturnType<typeof asInterestRateRow>

export const interestApi = {
  fetchInterestData: ({ value, currency, code }: { value: string; currency: string; code: string }) =>
    apiClient.get(MS_CATEGORY.INTEREST_RATE, { value, currency, code }).then(asList(asInterestRateRow)),
}
