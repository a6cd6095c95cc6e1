/*
 * Loads a stored questionnaire from the server and puts it into the Redux store, or resets the
 * store for a new one. A caller first passes the route parameters to isStoredQuestionnaire, awaits
 * loadQuestionnaire if there are answers, and hands the result to openQuestionnaire. Without a
 * result, openQuestionnaire clears the answers and reloads the opportunities.
 */
import { appError } from '#/api/appError'
import { getCheckQuestionnaire } from '#/screens/opportunities/detailSalesOpportunitiesSlice'
import { getSale } from '#/screens/opportunities/saleOpportunityFilterSlice'
import { store } from '#/store/store'
import type { RootRoutes } from '#/utils/navigation'
import { asLendingRecord } from './asLendingRecord'
import { withImpliedReason } from './conclusion'
import type { LendingRecord, QuestionnaireDraft } from './questionnaireTypes'
import { zoriLendingFormApi } from './zoriLendingFormApi'
import {
  clearUpdateParams,
  setCode,
  setId,
  setNote,
  setOpportunityQuestionsStatus,
  setStatusSaved,
  setUpdateParams,
  setZoriCode,
} from './zoriLendingFormSlice'

export type LendingFormParams = RootRoutes['ZoriLendingForm']

/**
 * `record` is the parsed form of the draft's `jsonQuestion`, which stays in the object as text.
 */
type StoredQuestionnaire = QuestionnaireDraft & { record: LendingRecord }

/** Whether the server already has answers to the questionnaire. */
export const isStoredQuestionnaire = ({ statusQuestion }: LendingFormParams) =>
  ['0', '1'].includes(statusQuestion)

export async function loadQuestionnaire(code: string, rsId: string): Promise<StoredQuestionnaire> {
  // Awaited outside the `try`, so a failed request keeps its own error. Only unreadable answers
  // get the general message below.
  const draft = await zoriLendingFormApi.zoriFormGetDraft({ code, rsId })
  try {
    return { ...draft, record: asLendingRecord(JSON.parse(draft.jsonQuestion)) }
  } catch {
    throw appError('Có lỗi xảy ra, vui lòng thử lại')
  }
}

/** Reloads the opportunity list and the detail screen. */
export function reloadOpportunities() {
  store.dispatch(getSale(true))
  store.dispatch(getCheckQuestionnaire(true))
}

/**
 * Puts a saved questionnaire into the Redux store. If `stored` is omitted, starts an empty questionnaire and
 * reloads the list of opportunities.
 */
export function openQuestionnaire(stored?: StoredQuestionnaire) {
  const { dispatch } = store
  if (!stored) {
    dispatch(clearUpdateParams())
    reloadOpportunities()
    return
  }
  // Applies withImpliedReason as updateRecord does, so loaded answers get the same treatment as
  // edited ones.
  dispatch(setUpdateParams(withImpliedReason(stored.record)))
  dispatch(setOpportunityQuestionsStatus(stored.opportunityQuestionsStatus))
  dispatch(setCode(stored.code ?? ''))
  dispatch(setId(stored.id ?? ''))
  dispatch(setNote(stored.note))
  dispatch(setZoriCode(stored.zoriCode ?? ''))
  dispatch(setStatusSaved(true))
}
