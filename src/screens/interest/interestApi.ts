import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

const { MS_CATEGORY } = ApiEndpoints

export type InterestRateRow = {
  /** Which series of rates the row belongs to; "DATE" carries nothing but the date of them all. */
  id: string
  /** A number of days ("D") or months ("M"), or "R" for every other term. */
  term?: string | null
  interestRate?: string | null
  date?: string | null
}

export const interestApi = {
  fetchInterestData: ({ value, currency, code }: { value: string; currency: string; code: string }) =>
    apiClient.get<InterestRateRow[] | null>(MS_CATEGORY.INTEREST_RATE, { value, currency, code }),
}
