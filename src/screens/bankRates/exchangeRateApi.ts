import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asRecord, asText, orEmpty } from '#/api/readers'

/** The bank's buying and selling rates for a foreign currency. The server uses Vietnamese field names. */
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
