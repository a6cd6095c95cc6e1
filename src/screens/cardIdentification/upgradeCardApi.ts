import { apiClient } from '#/api/apiClient'
import { unusableAnswer } from '#/api/appError'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import {
  asList,
  asNothing,
  asPage,
  asRecord,
  asSent,
  asText,
  ifList,
  ifRecord,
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
  /** Why it was rejected */
  note: string
}

const asAccounts = asRecord({ accountInfos: asList(asRecord({ accountNumber: asText })) })

function asCreation(value: unknown) {
  const { info } = asRecord({ info: asRecord({ id: asSent, code: asSent }) })(value)
  if (!info.id && !info.code) throw unusableAnswer()
  return info
}

export const upgradeCardApi = {
  fetchCustomerInfo: (query: Permission & { taxCode: string; customerCode: string }) =>
    apiClient.get(MS_SALE.CUSTOMER_VISA_INFO, query).then(orEmpty(asCardCustomerInfo)),

  getDetailIdentificationInfo: (query: Permission & { code: string }) =>
    apiClient.get(MS_SALE.DETAIL_IDENTIFICATION, query).then(asSavedRequest),

  /** The accounts that a card of the customer can be attached to. */
  fetchCustomerAccount: (body: Permission & { customerId: string }) =>
    apiClient.post(MS_SALE.GET_CUSTOMER_ACCOUNT, body).then(orEmpty(asRecord({ data: asList(asAccounts) }))),

  getListIdentification: (body: CardRegistrationQuery) =>
    apiClient.post(MS_SALE.GET_IDENTIFICATION, body).then(asPage(asRegistrationRow)),

  /** Fails where the answer names no request: that could neither be edited nor sent. */
  createIdentification: (body: CardRequestFields) =>
    apiClient.post(MS_SALE.CREATE_IDENTIFICATION, body).then(asCreation),

  editIdentification: (body: CardIdentificationRequest) =>
    apiClient.post(MS_SALE.EDIT_IDENTIFICATION, body).then(ifRecord({ accounts: maybe(asList(asCard)) })),

  approveIdentification: (body: Decision) =>
    apiClient.post(MS_SALE.APPROVE_IDENTIFICATION, body).then(ifRecord({ message: asText })),

  sendApproveIdentification: (code: string | number, rsId: string, scope: 'VIEW') =>
    apiClient
      .put(MS_SALE.SEND_APPROVE_IDENTIFICATION, undefined, { params: { code, rsId, scope } })
      .then(asNothing),

  deleteIdentification: (id: CardRegistrationRow['id']) =>
    apiClient.delete(MS_SALE.DELETE_IDENTIFICATION, { id }).then(asNothing),

  /** The cards with a serial, as the card system knows them. */
  checkSerialCard: (query: { serialId: string }) =>
    apiClient.get(MS_SALE.GET_ISS_CREDIT_CARD, query).then(asList(asRecord({ identifiStatus: maybeText }))),

  /** Gives the identifier of the stored file. */
  uploadFile: (form: FormData) =>
    apiClient.post(MS_SALE.UPLOAD_IMAGE_VISA, form, { timeout: 30_000 }).then(asText),

  deleteFile: (ecmDocId: string) =>
    apiClient.put(MS_SALE.DELETE_IMAGE_VISA, undefined, { params: { ecmDocId } }).then(asNothing),

  getFile: (docId: string) =>
    apiClient.get(MS_SALE.GET_IMAGE_VISA, { docId }).then(orEmpty(asRecord({ fileBase64: asText }))),

  /** The branches that the user manages under a permission: none for an RM. */
  getBranchByUser: (query: Permission) => apiClient.get(MS_CATEGORY.CHECK_RM, query).then(ifList),
}
