import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asNothing, asText, ifRecord, orEmpty } from '#/api/readers'
import {
  type AdditionalRequirementRequest,
  type ApproveResultRequest,
  asDecisionAnswer,
  asEvidenceContent,
  asQuestionnaireDraft,
  type QuestionnaireSaveRequest,
} from './questionnaireTypes'

const { MS_SALE } = ApiEndpoints

const asRefusal = ifRecord({ description: asText })

function readJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

export const zoriLendingFormApi = {
  /** The manager's decision. */
  zoriFormResult: (body: ApproveResultRequest) =>
    apiClient.post(MS_SALE.QUESTION_UPDATE_APPROVE_RESULT, body).then(asDecisionAnswer),

  zoriFormSaveDraft: (body: QuestionnaireSaveRequest) =>
    apiClient.post(MS_SALE.SAVE_ZORI_FORM, body).then(asNothing),

  zoriFormGetDraft: (query: { code: string; rsId: string }) =>
    apiClient.get(MS_SALE.GET_ZORI_FORM, query).then(orEmpty(asQuestionnaireDraft)),

  /** Gives the identifier of the stored file, or fails with the server's own words on why not. */
  uploadFile: async (form: FormData): Promise<string> => {
    const { status, body } = await apiClient.postFormData(MS_SALE.UPLOAD_IMAGE_ZORI_FORM_V2, form)
    const json = readJson(body)
    // Without an identifier nobody could ever read the file.
    if (status === 200 && body.trim() !== '' && typeof json !== 'object') return body
    throw asRefusal(json)
  },

  deleteFile: (ecmDocId: string) =>
    apiClient.put(MS_SALE.DELETE_IMAGE_ZORI_FORM, undefined, { params: { ecmDocId } }).then(asNothing),

  getFile: (query: { docId: string; rsId: string }) =>
    apiClient.get(MS_SALE.GET_IMAGE_ZORI_FORM, query).then(orEmpty(asEvidenceContent)),

  /** Asks the RM to complete the questionnaire. */
  postAdditional: (body: AdditionalRequirementRequest) =>
    apiClient.post(MS_SALE.ADDITIONAL_ZORI, body).then(asDecisionAnswer),
}
