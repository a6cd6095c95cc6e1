import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { CustomerListItemDTO, CustomerSearchBody, IndustryDTO } from './customerTypes'

const { MS_CATEGORY, MS_CUSTOMER_ORG } = ApiEndpoints

export const CustomerV2 = {
  getNumberCustomerV2: (body: CustomerSearchBody) =>
    apiClient.post<number>(MS_CUSTOMER_ORG.COUNT_CUSTOMER, body),

  getListCustomerV2: (body: CustomerSearchBody) =>
    apiClient.post<CustomerListItemDTO[] | null>(MS_CUSTOMER_ORG.FIND_CUSTOMER, body),

  getCareerApi: () => apiClient.get<IndustryDTO[]>(MS_CATEGORY.INDUSTRY),
}
