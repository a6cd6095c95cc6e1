import { asList, asPage, asRecord, asText, maybeFlag, maybeText } from '#/api/answers'
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

const { MS_CATEGORY } = ApiEndpoints

/** A deposit product or a currency. */
const asChoice = asRecord({
  commonCategoryCode: asText,
  code: asText,
  name: asText,
  value: asText,
  isDefault: maybeFlag,
})

export type Choice = ReturnType<typeof asChoice>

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
  fetchCommonCategory: () =>
    apiClient.get(MS_CATEGORY.COMMON_CATEGORY, { size: 2_147_483_647 }).then(asPage(asChoice)),

  fetchInterestData: ({ value, currency, code }: { value: string; currency: string; code: string }) =>
    apiClient.get(MS_CATEGORY.INTEREST_RATE, { value, currency, code }).then(asList(asInterestRateRow)),
}
