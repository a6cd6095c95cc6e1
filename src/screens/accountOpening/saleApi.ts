import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

/** A province, district or ward; `newName` is what it is called since the districts are gone. */
export type Place = { key: string; value?: string | null; newName?: string | null }

export const saleApi = {
  /** What lies in a place, or the provinces of "VN". */
  fetchTownDistrict: (locationCode: string, isWard: boolean, addressTypeNum: number) =>
    apiClient.get<Place[]>(ApiEndpoints.MS_SALE.TOWN_DISTRICT, { locationCode, isWard, addressTypeNum }),
}
