import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asNothing, asRecordIfReadable, asText, orEmpty } from '#/api/readers'
import {
  type AdditionalRequirementRequest,
  type ApproveResultRequest,
  asDecisionResponse,
  asEvidenceContent,
  asQuestionnaireDraft,
  type QuestionnaireSaveRequest,
} from './questionnaireTypes'

const { MS_SALE } = ApiEndpoints

const asUploadError = asRecordIfReadable({ description: asText })

function parseJsonOrText(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

export const zoriLendingFormApi = {
  /** Sends the manager's decision on a questionnaire. */
  zoriFormResult: (body: ApproveResultRequest) =>
    apiClient.post(MS_SALE.QUESTION_UPDATE_APPROVE_RESULT, body).then(asDecisionResponse),

  zoriFormSaveDraft: (body: QuestionnaireSaveRequest) =>
    apiClient.post(MS_SALE.SAVE_ZORI_FORM, body).then(asNothing),

  zoriFormGetDraft: (query: { code: string; rsId: string }) =>
    apiClient.get(MS_SALE.GET_ZORI_FORM, query).then(orEmpty(asQuestionnaireDraft)),

  /** Uploads a file and returns its ID. */
  uploadFile: async (form: FormData): Promise<string> => {
    const { status, body } = await apiClient.postFormData(MS_SALE.UPLOAD_IMAGE_ZORI_FORM_V2, form)
    const json = parseJsonOrText(body)
    // After a successful upload, the response body is the file's ID. An empty body counts as a failure,
    // because a file without an ID could never be loaded.
    if (status === 200 && body.trim() !== '' && typeof json !== 'object') return body
    throw asUploadError(json)
  },

  deleteFile: (ecmDocId: string) =>
    apiClient.put(MS_SALE.DELETE_IMAGE_ZORI_FORM, undefined, { params: { ecmDocId } }).then(asNothing),

  getFile: (query: { docId: string; rsId: string }) =>
    apiClient.get(MS_SALE.GET_IMAGE_ZORI_FORM, query).then(orEmpty(asEvidenceContent)),

  /** Sends the questionnaire back to the RM, with a note on what to add. */
  postAdditional: (body: AdditionalRequirementRequest) =>
    apiClient.post(MS_SALE.ADDITIONAL_ZORI, body).then(asDecisionResponse),
}
