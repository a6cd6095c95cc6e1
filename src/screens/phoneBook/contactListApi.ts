import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { ShareholderDTO } from './contactListTypes'

const { MS_CUSTOMER_ORG } = ApiEndpoints

/** The bank's directory of businesses. */
export const contactListApi = {
  fetchShareholder: (taxCode: string) =>
    apiClient.get<ShareholderDTO[]>(MS_CUSTOMER_ORG.SHARE_HOLDER + encodeURIComponent(taxCode)),
}
