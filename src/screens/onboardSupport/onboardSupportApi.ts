import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { withId } from '#/api/withId'
import type { Permission } from '#/session/usePermission'
import type {
  ApprovalReply,
  ApprovalStep,
  CADraft,
  ContractFileSet,
  Industry,
  OnboardSupportListRequest,
  OnboardSupportRequest,
  RequestId,
  ServiceCADetail,
  SupportStatusChange,
} from './onboardSupportTypes'

const { MS_CUSTOMER_ORG, MS_SALE } = ApiEndpoints

/** A list whose first element is the count. */
type Count = { content?: number[] | null }
type Rows = { content?: OnboardSupportRequest[] | null }
type Note = Permission & { reason: string }

/** Requests for help with a customer's way into the online channel. */
export const onboardSupportApi = {
  fetchOnboardSupportList: (request: OnboardSupportListRequest) =>
    apiClient.post<Rows | null>(MS_CUSTOMER_ORG.LIST_REQUEST_SUPPORT, request),

  getTotalRequestSupport: (query: Permission) =>
    apiClient.get<Count>(MS_CUSTOMER_ORG.COUNT_REQUEST_SUPPORT, query),

  getSupportRequestInfo: (id: RequestId, query: Permission) =>
    apiClient.get<OnboardSupportRequest | null>(withId(MS_CUSTOMER_ORG.DETAIL_REQUEST_SUPPORT, id), query),

  getCAServiceInfo: (query: Permission & { id: RequestId }) =>
    apiClient.get<ServiceCADetail | null>(MS_CUSTOMER_ORG.ONBOARDING_QELTO_SERVICE_INFO_CA, query),

  getCARegisterInfo: (query: { id: RequestId }) =>
    apiClient.get<{ infoApproves?: ApprovalStep[] | null } | null>(
      MS_CUSTOMER_ORG.DETAIL_REGISTER_APPROVE_CA,
      query,
    ),

  /** Runs a failed step of the approval again; `date` tells how many minutes to wait before the next try. */
  recallRegisterCA: (query: Permission & { id: RequestId; name?: number | null }) =>
    apiClient.get<{ status?: boolean | number | null; date?: number | string | null } | null>(
      MS_CUSTOMER_ORG.REGISTER_APPROVE_CA,
      query,
    ),

  /** Answers with the id of the stored file. */
  uploadCAFile: (form: FormData) =>
    apiClient.post<string | number | null>(MS_SALE.UPLOAD_CONTRACT, form, { timeout: 30000 }),

  /** Pictures of the papers, small with `option` 0 and in full with 1. */
  getImageOCR: (query: Permission & { id: RequestId; option: 0 | 1 }) =>
    apiClient.get<{ image?: string[] | null } | null>(MS_CUSTOMER_ORG.ONBOARDING_QELTO_IMAGE, query),

  getImageCA: (query: Permission & { id: RequestId; typeId: string }) =>
    apiClient.get<{ imageConvertList?: { image?: string | null }[] | null } | null>(
      MS_CUSTOMER_ORG.ONBOARDING_QELTO_IMAGE_CA,
      query,
    ),

  getImageContractCA: (query: { requestId: RequestId; type: number }) =>
    apiClient.get<ContractFileSet | null>(MS_SALE.DOWNLOAD_ONBOARDING_CONTRACT, query),

  getListPackageServiceCA: (body: { menuCode: 'SERVICE_PACKAGE' }) =>
    apiClient.post<{ listServicePck?: { code?: string | null; name?: string | null }[] | null } | null>(
      MS_CUSTOMER_ORG.ONBOARDING_QELTO_CA_LIST_SERVICE,
      body,
    ),

  deleteImageContractCA: (query: { docId: string }) =>
    apiClient.delete<unknown>(MS_SALE.DELETE_ONBOARDING_CONTRACT, query),

  /** Deletes every file of a kind. */
  deleteImageContractCAById: (query: { requestId: RequestId; type: number }) =>
    apiClient.delete<unknown>(MS_SALE.DELETE_ONBOARDING_CONTRACT_BY_ID, query),

  getIndustryCode: (query: Permission) =>
    apiClient.get<{ data?: Industry[] | null } | null>(MS_CUSTOMER_ORG.ONBOARDING_QELTO_SECTOR, query),

  getSubIndustryCode: (query: Permission & { id: string }) =>
    apiClient.get<{ data?: Industry[] | null } | null>(MS_CUSTOMER_ORG.ONBOARDING_QELTO_SECTOR_CHILD, query),

  /** Whether a corrected registration number can be used; if not, `id` tells why. */
  checkMST: (query: { dkkd: string }) =>
    apiClient.get<{ ischek?: boolean | null; id?: number | null } | null>(MS_CUSTOMER_ORG.CHECK_MST, query),

  updateRequestSupport: (id: RequestId, body: SupportStatusChange) =>
    apiClient.put<unknown>(withId(MS_CUSTOMER_ORG.DETAIL_REQUEST_SUPPORT, id), body),

  saveDraftCA: (id: RequestId, body: CADraft & Permission) =>
    apiClient.put<unknown>(withId(MS_CUSTOMER_ORG.SAVE_DRAFT_CA, id), body),

  sendApproveRequestCA: (id: RequestId, body: CADraft & Permission) =>
    apiClient.post<unknown>(withId(MS_CUSTOMER_ORG.SEND_APPROVE_CA, id), body),

  finishRequestSupport: (id: RequestId, body: Note) =>
    apiClient.post<unknown>(withId(MS_CUSTOMER_ORG.FINISH_SUPPORT_QELTO, id), body),

  rejectRequestSupport: (id: RequestId, body: Note) =>
    apiClient.post<unknown>(withId(MS_CUSTOMER_ORG.REJECT_SUPPORT_QELTO, id), body),

  /** Changes the request although it only asks. */
  approveRequestSupport: (query: Note & { id: RequestId }) =>
    apiClient.get<ApprovalReply | null>(MS_CUSTOMER_ORG.APPROVE_SUPPORT_QELTO, query),

  fetchOnboardSupportListManage: (request: OnboardSupportListRequest) =>
    apiClient.post<Rows | null>(MS_CUSTOMER_ORG.LIST_REQUEST_SUPPORT_MANAGE, request),

  /** Those that wait for the manager's approval. */
  getTotalRequestSupportMange: (query: Permission) =>
    apiClient.get<Count>(MS_CUSTOMER_ORG.COUNT_REQUEST_SUPPORT_MANAGE, query),
}
