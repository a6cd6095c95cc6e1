import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import {
  asCount,
  asList,
  asNothing,
  asPage,
  asRecord,
  asText,
  maybe,
  maybeNumber,
  maybeText,
  orEmpty,
} from '#/api/readers'
import { withId } from '#/api/withId'
import {
  type ApprovalStep,
  asApprovalReply,
  asApprovalSteps,
  asContractFileSet,
  asIndustry,
  asServiceCADetail,
  asSupportRequest,
  type CADraft,
  maybeLooseFlag,
  type OnboardSupportListRequest,
  type RequestId,
  type SupportStatusChange,
} from './onboardSupportTypes'

const { MS_CUSTOMER_ORG, MS_SALE } = ApiEndpoints

/** The first element of `content` is the number of support requests. */
const asTotal = orEmpty(asRecord({ content: asList(asCount) }))
const asIndustries = orEmpty(asRecord({ data: asList(asIndustry) }))

type Note = Permission & { reason: string }

/** Requests to the server about customers who need support with their online registration. */
export const onboardSupportApi = {
  fetchOnboardSupportList: (request: OnboardSupportListRequest) =>
    apiClient.post(MS_CUSTOMER_ORG.LIST_REQUEST_SUPPORT, request).then(asPage(asSupportRequest)),

  getTotalRequestSupport: (query: Permission) =>
    apiClient.get(MS_CUSTOMER_ORG.COUNT_REQUEST_SUPPORT, query).then(asTotal),

  getSupportRequestInfo: (id: RequestId, query: Permission) =>
    apiClient.get(withId(MS_CUSTOMER_ORG.DETAIL_REQUEST_SUPPORT, id), query).then(orEmpty(asSupportRequest)),

  getCAServiceInfo: (query: Permission & { id: RequestId }) =>
    apiClient.get(MS_CUSTOMER_ORG.ONBOARDING_QELTO_SERVICE_INFO_CA, query).then(orEmpty(asServiceCADetail)),

  getCARegisterInfo: (query: { id: RequestId }) =>
    apiClient
      .get(MS_CUSTOMER_ORG.DETAIL_REGISTER_APPROVE_CA, query)
      .then(orEmpty(asRecord({ infoApproves: asApprovalSteps }))),

  /**
   * Runs a failed approval step again. If the step fails again, `date` in the response is the number of
   * minutes to wait before the next try.
   */
  recallRegisterCA: (query: Permission & { id: RequestId; name: ApprovalStep['name'] }) =>
    apiClient
      .get(MS_CUSTOMER_ORG.REGISTER_APPROVE_CA, query)
      .then(orEmpty(asRecord({ status: maybeLooseFlag, date: asCount }))),

  /** Uploads a file and returns its id. */
  uploadCAFile: (form: FormData) =>
    apiClient.post(MS_SALE.UPLOAD_CONTRACT, form, { timeout: 30000 }).then(asText),

  /** Loads the images of the registration documents: thumbnails with `option` 0, full images with 1. */
  getImageOCR: (query: Permission & { id: RequestId; option: 0 | 1 }) =>
    apiClient
      .get(MS_CUSTOMER_ORG.ONBOARDING_QELTO_IMAGE, query)
      .then(orEmpty(asRecord({ image: asList(asText) }))),

  getImageCA: (query: Permission & { id: RequestId; typeId: string }) =>
    apiClient
      .get(MS_CUSTOMER_ORG.ONBOARDING_QELTO_IMAGE_CA, query)
      .then(orEmpty(asRecord({ imageConvertList: maybe(asList(asRecord({ image: maybeText }))) }))),

  getImageContractCA: (query: { requestId: RequestId; type: number }) =>
    apiClient.get(MS_SALE.DOWNLOAD_ONBOARDING_CONTRACT, query).then(orEmpty(asContractFileSet)),

  getListPackageServiceCA: (body: { menuCode: 'SERVICE_PACKAGE' }) =>
    apiClient
      .post(MS_CUSTOMER_ORG.ONBOARDING_QELTO_CA_LIST_SERVICE, body)
      .then(orEmpty(asRecord({ listServicePck: asList(asRecord({ code: asText, name: asText })) }))),

  deleteImageContractCA: (query: { docId: string }) =>
    apiClient.delete(MS_SALE.DELETE_ONBOARDING_CONTRACT, query).then(asNothing),

  /** Deletes all of a support request's files that have the given document type. */
  deleteImageContractCAById: (query: { requestId: RequestId; type: number }) =>
    apiClient.delete(MS_SALE.DELETE_ONBOARDING_CONTRACT_BY_ID, query).then(asNothing),

  getIndustryCode: (query: Permission) =>
    apiClient.get(MS_CUSTOMER_ORG.ONBOARDING_QELTO_SECTOR, query).then(asIndustries),

  getSubIndustryCode: (query: Permission & { id: string }) =>
    apiClient.get(MS_CUSTOMER_ORG.ONBOARDING_QELTO_SECTOR_CHILD, query).then(asIndustries),

  /** Checks a business registration number. If it is rejected, `id` in the response is the error code. */
  checkMST: (query: { dkkd: string }) =>
    apiClient
      .get(MS_CUSTOMER_ORG.CHECK_MST, query)
      .then(orEmpty(asRecord({ ischek: maybeLooseFlag, id: maybeNumber }))),

  updateRequestSupport: (id: RequestId, body: SupportStatusChange) =>
    apiClient.put(withId(MS_CUSTOMER_ORG.DETAIL_REQUEST_SUPPORT, id), body).then(asNothing),

  saveDraftCA: (id: RequestId, body: CADraft & Permission) =>
    apiClient.put(withId(MS_CUSTOMER_ORG.SAVE_DRAFT_CA, id), body).then(asNothing),

  sendApproveRequestCA: (id: RequestId, body: CADraft & Permission) =>
    apiClient.post(withId(MS_CUSTOMER_ORG.SEND_APPROVE_CA, id), body).then(asNothing),

  finishRequestSupport: (id: RequestId, body: Note) =>
    apiClient.post(withId(MS_CUSTOMER_ORG.FINISH_SUPPORT_QELTO, id), body).then(asNothing),

  rejectRequestSupport: (id: RequestId, body: Note) =>
    apiClient.post(withId(MS_CUSTOMER_ORG.REJECT_SUPPORT_QELTO, id), body).then(asNothing),

  /** Approves the support request. This changes data, but the server requires the GET method. */
  approveRequestSupport: (query: Note & { id: RequestId }) =>
    apiClient.get(MS_CUSTOMER_ORG.APPROVE_SUPPORT_QELTO, query).then(asApprovalReply),

  fetchOnboardSupportListManage: (request: OnboardSupportListRequest) =>
    apiClient.post(MS_CUSTOMER_ORG.LIST_REQUEST_SUPPORT_MANAGE, request).then(asPage(asSupportRequest)),

  /** Counts the support requests that wait for the manager's approval. */
  getTotalRequestSupportMange: (query: Permission) =>
    apiClient.get(MS_CUSTOMER_ORG.COUNT_REQUEST_SUPPORT_MANAGE, query).then(asTotal),
}
