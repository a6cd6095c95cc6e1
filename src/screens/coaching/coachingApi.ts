import { apiClient } from '#/api/apiClient'
import { invalidResponseError } from '#/api/appError'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import { asList, asNothing } from '#/api/readers'
import { asCoachingPlan, asCoachingSuggestion, type CoachingPlanRow } from './coachingTypes'

const { MS_CATEGORY, MS_KPI } = ApiEndpoints

/** `date` is a month as "MM/YYYY". */
type PlanQuery = Permission & { date: string; search: '' }

/** Parses the server's response to `updatePlan`. If it isn't a list, the plans weren't saved. */
function asSavedPlans(answer: unknown) {
  if (!Array.isArray(answer)) throw invalidResponseError()
  return asList(asCoachingPlan)(answer)
}

export const coachingApi = {
  fetchCoachingData: (body: Permission) =>
    apiClient.post(MS_KPI.COACHING_SUGGEST, body, { timeout: 20_000 }).then(asList(asCoachingSuggestion)),

  /** Loads the branches that the user manages. If there are any, the user is a manager. */
  fetchBranchesByUser: (query: Permission | PlanQuery) =>
    apiClient.get(MS_CATEGORY.BRANCHES_BY_USER, query).then(asList(asNothing)),

  /** Loads the logged-in RM's plans for a month. */
  fetchRmPlanData: (query: PlanQuery) =>
    apiClient.get(MS_KPI.COACHING_RM_PLAN, query, { timeout: 10_000 }).then(asList(asCoachingPlan)),

  /** Loads the plans of a manager's RMs for a month. */
  fetchCbqlPlanData: (query: PlanQuery) =>
    apiClient.get(MS_KPI.COACHING_CBQL_PLAN, query).then(asList(asCoachingPlan)),

  updatePlan: (body: { data: CoachingPlanRow[] }) =>
    apiClient.post(MS_KPI.COACHING_PLAN, body).then(asSavedPlans),
}
