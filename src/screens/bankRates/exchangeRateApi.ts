import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

type Rate = string | number | null

/** What the bank pays and asks for a foreign currency; the names are the server's. */
export type ExchangeRateRow = {
  NgoaiTe: string
  MuaVao?: Rate
  ChuyenKhoanMua?: Rate
  ChuyenKhoanBan?: Rate
}

export type ExchangeRateTable = { exchangeRateList?: ExchangeRateRow[] | null; datetime?: string | null }

export const exchangeRateApi = {
  internationalExchangeRate: () =>
    apiClient.get<ExchangeRateTable>(ApiEndpoints.MS_CATEGORY.INTERNATIONAL_EXCHANGE_RATE),
}
