import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asRecord, asText, maybeText } from '#/api/readers'

const { MS_CATEGORY } = ApiEndpoints

const asInterestRateRow = asRecord({
  /**
   * Kind of interest rate, such as "41" for interest paid monthly. If this is "DATE", the row contains the
   * date of the last update instead of a rate.
   */
  id: asText,
  /** Deposit term in days ("14D") or months ("3M"), or "R" for all terms that aren't listed. */
  term: maybeText,
  interestRate: maybeText,
  date: maybeText,
})

export type InterestRateRow = ReturnType<typeof asInterestRateRow>

export const interestApi = {
  fetchInterestData: ({ value, currency, code }: { value: string; currency: string; code: string }) =>
    apiClient.get(MS_CATEGORY.INTEREST_RATE, { value, currency, code }).then(asList(asInterestRateRow)),
}
