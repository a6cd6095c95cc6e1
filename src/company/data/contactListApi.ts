import { apiClient } from '#/api/apiClient'
import { invalidResponseError } from '#/api/appError'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import { asList, asRecord, maybe } from '#/api/readers'
import { withId } from '#/api/withId'
import {
  asBasicInfor,
  asContactCustomerRow,
  asInfoContact,
  asShareholder,
  type ContactSearchRequest,
} from './contactListTypes'
import { asCustomerDetail } from './customerDetailTypes'

const { MS_CUSTOMER_ORG } = ApiEndpoints

/**
 * Reads a page of search results. If nothing was found, the server returns an empty list. If the list is
 * missing, the search has failed.
 */
function asRows(answer: unknown) {
  const { content } = asRecord({ content: maybe(asList(asContactCustomerRow)) })(answer)
  if (!content) throw invalidResponseError()
  return content
}

/** Server requests for the bank's phone book of businesses. Page numbers start at 0. */
export const contactListApi = {
  fetchContactData: (request: ContactSearchRequest, page: number) =>
    apiClient.post(`${MS_CUSTOMER_ORG.CONTACT_CUSTOMER}&page=${page}`, request).then(asRows),

  fetchContactDataKHHH: (request: ContactSearchRequest, page: number) =>
    apiClient.post(`${MS_CUSTOMER_ORG.CONTACT_CUSTOMER_KHHH}&page=${page}`, request).then(asRows),

  fetchInfoContact: (taxCode: string) =>
    apiClient.get(withId(MS_CUSTOMER_ORG.INFO_CONTACT, taxCode)).then(asList(asInfoContact)),

  fetchShareholder: (taxCode: string) =>
    apiClient.get(withId(MS_CUSTOMER_ORG.SHARE_HOLDER, taxCode)).then(asList(asShareholder)),

  fetchBasicInfor: (id: string) => apiClient.get(withId(MS_CUSTOMER_ORG.BASIC_INFOR, id)).then(asBasicInfor),

  fetchBasicInforKHHH: (customerCode: string, query: Permission) =>
    apiClient.get(withId(MS_CUSTOMER_ORG.BASIC_INFOR_KHHH, customerCode), query).then(asCustomerDetail),
}
