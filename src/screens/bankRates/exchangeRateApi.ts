import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asRecord, asText, orEmpty } from '#/api/readers'

/** What the bank pays and asks for a foreign currency; the names are the server's. */
const asExchangeRateRow = asRecord({
  NgoaiTe: asText,
  MuaVao: asText,
  ChuyenKhoanMua: asText,
  ChuyenKhoanBan: asText,
})

export type ExchangeRateRow = ReturnType<typeof asExchangeRateRow>

const asExchangeRateTable = orEmpty(
  asRecord({ exchangeRateList: asList(asExchangeRateRow), datetime: asText }),
)

export const exchangeRateApi = {
  internationalExchangeRate: () =>
    apiClient.get(ApiEndpoints.MS_CATEGORY.INTERNATIONAL_EXCHANGE_RATE).then(asExchangeRateTable),
}
