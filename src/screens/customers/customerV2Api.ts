/*
 * Sends the customer search and industry requests. Counting and finding take the same search body
 * but go to separate endpoints, and a reader from the shared module converts each response before
 * the caller gets it.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asCount, asList } from '#/api/readers'
import { asCustomerListItem, asIndustry, type CustomerSearchBody } from './customerTypes'

const { MS_CATEGORY, MS_CUSTOMER_ORG } = ApiEndpoints

export const CustomerV2 = {
  getNumberCustomerV2: (body: CustomerSearchBody) =>
    apiClient.post(MS_CUSTOMER_ORG.COUNT_CUSTOMER, body).then(asCount),

  getListCustomerV2: (body: CustomerSearchBody) =>
    apiClient.post(MS_CUSTOMER_ORG.FIND_CUSTOMER, body).then(asList(asCustomerListItem)),

  getCareerApi: () => apiClient.get(MS_CATEGORY.INDUSTRY).then(asList(asIndustry)),
}
