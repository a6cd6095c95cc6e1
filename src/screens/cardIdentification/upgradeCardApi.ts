import { apiClient } from '#/api/apiClient'
import { invalidResponseError } from '#/api/appError'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import {
  asList,
  asListIfReadable,
  asNothing,
  asPage,
  asRecord,
  asRecordIfReadable,
  asText,
  asTextOrNumber,
  maybe,
  maybeText,
  orEmpty,
} from '#/api/readers'
import {
  asCard,
  asCardCustomerInfo,
  asRegistrationRow,
  asSavedRequest,
  type CardIdentificationRequest,
  type CardRegistrationQuery,
  type CardRegistrationRow,
  type CardRequestFields,
} from './upgradeCardTypes'

const { MS_CATEGORY, MS_SALE } = ApiEndpoints

type Decision = Permission & {
  approved: boolean
  code: string | number
  /** Reason for rejecting the request. Empty for an approval. */
  note: string
}

const asAccounts = asRecord({ accountInfos: asList(asRecord({ accountNumber: asText })) })

function asCreation(value: unknown) {
  const { info } = asRecord({ info: asRecord({ id: asTextOrNumber, code: asTextOrNumber }) })(value)
  if (!info.id && !info.code) throw invalidResponseError()
  return info
}

export const upgradeCardApi = {
  fetchCustomerInfo: (query: Permission & { taxCode: string; customerCode: string }) =>
    apiClient.get(MS_SALE.CUSTOMER_VISA_INFO, query).then(orEmpty(asCardCustomerInfo)),

  getDetailIdentificationInfo: (query: Permission & { code: string }) =>
    apiClient.get(MS_SALE.DETAIL_IDENTIFICATION, query).then(asSavedRequest),

  /** Loads the accounts that the customer's cards can be linked to. */
  fetchCustomerAccount: (body: Permission & { customerId: string }) =>
    apiClient.post(MS_SALE.GET_CUSTOMER_ACCOUNT, body).then(orEmpty(asRecord({ data: asList(asAccounts) }))),

  getListIdentification: (body: CardRegistrationQuery) =>
    apiClient.post(MS_SALE.GET_IDENTIFICATION, body).then(asPage(asRegistrationRow)),

  /**
   * Creates a request to link bank cards to a customer. Throws if the response has neither an id nor a code.
   */
  createIdentification: (body: CardRequestFields) =>
    apiClient.post(MS_SALE.CREATE_IDENTIFICATION, body).then(asCreation),

  editIdentification: (body: CardIdentificationRequest) =>
    apiClient
      .post(MS_SALE.EDIT_IDENTIFICATION, body)
      .then(asRecordIfReadable({ accounts: maybe(asList(asCard)) })),

  approveIdentification: (body: Decision) =>
    apiClient.post(MS_SALE.APPROVE_IDENTIFICATION, body).then(asRecordIfReadable({ message: asText })),

  sendApproveIdentification: (code: string | number, rsId: string, scope: 'VIEW') =>
    apiClient
      .put(MS_SALE.SEND_APPROVE_IDENTIFICATION, undefined, { params: { code, rsId, scope } })
      .then(asNothing),

  deleteIdentification: (id: CardRegistrationRow['id']) =>
    apiClient.delete(MS_SALE.DELETE_IDENTIFICATION, { id }).then(asNothing),

  /** Loads the bank cards whose serial number is `serialId`. */
  checkSerialCard: (query: { serialId: string }) =>
    apiClient.get(MS_SALE.GET_ISS_CREDIT_CARD, query).then(asList(asRecord({ identifiStatus: maybeText }))),

  /** Returns the id of the stored file. */
  uploadFile: (form: FormData) =>
    apiClient.post(MS_SALE.UPLOAD_IMAGE_VISA, form, { timeout: 30_000 }).then(asText),

  deleteFile: (ecmDocId: string) =>
    apiClient.put(MS_SALE.DELETE_IMAGE_VISA, undefined, { params: { ecmDocId } }).then(asNothing),

  getFile: (docId: string) =>
    apiClient.get(MS_SALE.GET_IMAGE_VISA, { docId }).then(orEmpty(asRecord({ fileBase64: asText }))),

  /** Loads the branches that the user manages. Empty for an RM. */
  getBranchByUser: (query: Permission) => apiClient.get(MS_CATEGORY.CHECK_RM, query).then(asListIfReadable),
}
