import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type {
  AdditionalRequirementRequest,
  ApproveResultRequest,
  DecisionAnswer,
  EvidenceContent,
  QuestionnaireDraft,
  QuestionnaireSaveRequest,
} from './questionnaireTypes'

const { MS_SALE } = ApiEndpoints

export const zoriLendingFormApi = {
  /** The manager's decision. */
  zoriFormResult: (body: ApproveResultRequest) =>
    apiClient.post<DecisionAnswer>(MS_SALE.QUESTION_UPDATE_APPROVE_RESULT, body),

  zoriFormSaveDraft: (body: QuestionnaireSaveRequest) => apiClient.post(MS_SALE.SAVE_ZORI_FORM, body),

  zoriFormGetDraft: (query: { code: string; rsId: string }) =>
    apiClient.get<QuestionnaireDraft | null>(MS_SALE.GET_ZORI_FORM, query),

  /** Gives the identifier of the stored file, or fails with the server's own record of why not. */
  uploadFile: async (form: FormData): Promise<string> => {
    const { status, body } = await apiClient.postFormData(MS_SALE.UPLOAD_IMAGE_ZORI_FORM_V2, form)
    if (status !== 200) throw JSON.parse(body)
    return body
  },

  deleteFile: (ecmDocId: string) =>
    apiClient.put(MS_SALE.DELETE_IMAGE_ZORI_FORM, undefined, { params: { ecmDocId } }),

  getFile: (query: { docId: string; rsId: string }) =>
    apiClient.get<EvidenceContent | null>(MS_SALE.GET_IMAGE_ZORI_FORM, query),

  /** Asks the RM to complete the questionnaire. */
  postAdditional: (body: AdditionalRequirementRequest) =>
    apiClient.post<DecisionAnswer>(MS_SALE.ADDITIONAL_ZORI, body),
}
