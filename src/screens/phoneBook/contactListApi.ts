/*
 * Maps each phone book request to an endpoint and a response type. The two searches share one
 * signature, which lets `customerGroups` swap them freely, and the remaining calls look up one
 * business by tax code, id or customer code.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type {
  BasicInforDTO,
  BasicInforKHHHDTO,
  ContactCustomerRow,
  ContactSearchRequest,
  InfoContactDTO,
  ShareholderDTO,
} from './contactListTypes'

const { MS_CUSTOMER_ORG } = ApiEndpoints

/**
 * `content` can be missing or null, so callers need a fallback before they go through the rows.
 */
type ContactPage = { content?: ContactCustomerRow[] | null }

/** The bank's directory of businesses. Pages hold ten and count from 0. */
export const contactListApi = {
  // The page is appended with `&`, so the endpoint must already contain a `?` with at least one
  // parameter.
  fetchContactData: (request: ContactSearchRequest, page: number) =>
    apiClient.post<ContactPage>(`${MS_CUSTOMER_ORG.CONTACT_CUSTOMER}&page=${page}`, request),

  fetchContactDataKHHH: (request: ContactSearchRequest, page: number) =>
    apiClient.post<ContactPage>(`${MS_CUSTOMER_ORG.CONTACT_CUSTOMER_KHHH}&page=${page}`, request),

  // Encoding keeps the value in one piece within the URL: "12/3" becomes "12%2F3" instead of
  // adding a path segment.
  fetchInfoContact: (taxCode: string) =>
    apiClient.get<InfoContactDTO[] | null>(MS_CUSTOMER_ORG.INFO_CONTACT + encodeURIComponent(taxCode)),

  fetchShareholder: (taxCode: string) =>
    apiClient.get<ShareholderDTO[]>(MS_CUSTOMER_ORG.SHARE_HOLDER + encodeURIComponent(taxCode)),

  fetchBasicInfor: (id: string) =>
    apiClient.get<BasicInforDTO | null>(MS_CUSTOMER_ORG.BASIC_INFOR + encodeURIComponent(id)),

  fetchBasicInforKHHH: (customerCode: string, query: { rsId: string; scope: 'VIEW' }) =>
    apiClient.get<BasicInforKHHHDTO | null>(
      MS_CUSTOMER_ORG.BASIC_INFOR_KHHH + encodeURIComponent(customerCode),
      query,
    ),
}
