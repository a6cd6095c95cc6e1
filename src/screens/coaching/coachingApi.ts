import { apiClient } from '#/api/apiClient'
import { unusableAnswer } from '#/api/appError'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import { asList, asNothing } from '#/api/readers'
import { asCoachingPlan, asCoachingSuggestion, type CoachingPlanRow } from './coachingTypes'

const { MS_CATEGORY, MS_KPI } = ApiEndpoints

/** `date` is a month, "MM/YYYY". */
type PlanQuery = Permission & { date: string; search: '' }

/** Only a list tells that the plans are stored. */
function asStored(answer: unknown) {
  if (!Array.isArray(answer)) throw unusableAnswer()
  return asList(asCoachingPlan)(answer)
}

export const coachingApi = {
  fetchCoachingData: (body: Permission) =>
    apiClient.post(MS_KPI.COACHING_SUGGEST, body, { timeout: 20_000 }).then(asList(asCoachingSuggestion)),

  /** The branches that the user manages, which are only counted: whoever manages one is a manager. */
  fetchBranchesByUser: (query: Permission | PlanQuery) =>
    apiClient.get(MS_CATEGORY.BRANCHES_BY_USER, query).then(asList(asNothing)),

  /** A month's plans as an RM sees them. */
  fetchRmPlanData: (query: PlanQuery) =>
    apiClient.get(MS_KPI.COACHING_RM_PLAN, query, { timeout: 10_000 }).then(asList(asCoachingPlan)),

  /** A month's plans as a manager sees them. */
  fetchCbqlPlanData: (query: PlanQuery) =>
    apiClient.get(MS_KPI.COACHING_CBQL_PLAN, query).then(asList(asCoachingPlan)),

  updatePlan: (body: { data: CoachingPlanRow[] }) =>
    apiClient.post(MS_KPI.COACHING_PLAN, body).then(asStored),
}
