import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

type CustomerQuery = { id: string | number; notiType: string; pageNumber: number; pageSize: number }

/** A customer, or a lead, that a group notification is about. */
export type GroupCustomer = {
  code: string
  taxCode?: string | null
  fullName?: string | null
  /** A lead's. */
  source?: string | null
  businessRegistrationNumber?: string | null
  /** A customer's. */
  segment?: string | null
}

export const ListCustomersAPI = {
  getListCustumers: (query: CustomerQuery) =>
    apiClient.get<{ content?: GroupCustomer[] | null; totalPages: number }>(
      ApiEndpoints.MS_CUSTOMER_ORG.LIST_CUSTOMERS,
      query,
    ),
}
