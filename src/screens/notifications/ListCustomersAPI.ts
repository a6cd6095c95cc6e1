import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asPage, asRecord, asText } from '#/api/readers'

type CustomerQuery = { id: string; notiType: string; pageNumber: number; pageSize: number }

/** A customer, or a lead, that a group notification is about. */
const asGroupCustomer = asRecord({
  code: asText,
  taxCode: asText,
  fullName: asText,
  /** A lead's. */
  source: asText,
  businessRegistrationNumber: asText,
  /** A customer's. */
  segment: asText,
})

export type GroupCustomer = ReturnType<typeof asGroupCustomer>

export const ListCustomersAPI = {
  getListCustumers: (query: CustomerQuery) =>
    apiClient.get(ApiEndpoints.MS_CUSTOMER_ORG.LIST_CUSTOMERS, query).then(asPage(asGroupCustomer)),
}
