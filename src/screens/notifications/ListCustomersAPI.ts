import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asPage, asRecord, asText } from '#/api/readers'

type CustomerQuery = { id: string; notiType: string; pageNumber: number; pageSize: number }

/** One of the customers or leads that a notification is about. */
const asGroupCustomer = asRecord({
  code: asText,
  taxCode: asText,
  fullName: asText,
  /** `source` and `businessRegistrationNumber` are only set for leads. */
  source: asText,
  businessRegistrationNumber: asText,
  /** Only set for customers, not for leads. */
  segment: asText,
})

export type GroupCustomer = ReturnType<typeof asGroupCustomer>

export const ListCustomersAPI = {
  getListCustumers: (query: CustomerQuery) =>
    apiClient.get(ApiEndpoints.MS_CUSTOMER_ORG.LIST_CUSTOMERS, query).then(asPage(asGroupCustomer)),
}
