import { asList, asNothing, asRecord, asText, type Reader } from '#/api/answers'
import { apiClient } from '#/api/apiClient'
import { unusableAnswer } from '#/api/appError'
import { ApiEndpoints } from '#/api/endpoints'
import { plain } from '#/screens/dashboard/dashboardApi'
import type { Permission } from '#/session/usePermission'
import { asCoachingPlan, asCoachingSuggestion, type CoachingPlanRow } from './coachingTypes'

const { MS_CATEGORY, MS_KPI, MS_SALE } = ApiEndpoints

/** `date` is a month, "MM/YYYY". */
type PlanQuery = Permission & { date: string; search: '' }

const asUserBranch = asRecord({ code: asText, name: asText })
export type UserBranch = ReturnType<typeof asUserBranch>

/** Only a list tells that the plans are stored. */
const asStored: Reader<void> = answer => {
  if (!Array.isArray(answer)) throw unusableAnswer()
}

export const coachingApi = {
  fetchCoachingData: (body: Permission) =>
    plain(apiClient.post(MS_KPI.COACHING_SUGGEST, body, { timeout: 20_000 })).then(
      asList(asCoachingSuggestion),
    ),

  /** The branches that the user manages, which are only counted: whoever manages one is a manager. */
  fetchBranchesByUser: (query: Permission | PlanQuery) =>
    plain(apiClient.get(MS_CATEGORY.BRANCHES_BY_USER, query)).then(asList(asNothing)),

  /** The branches that the user may see. */
  fetchAllBranchesByUser: (query: Permission) =>
    plain(apiClient.get(MS_CATEGORY.ALL_BRANCHES, query)).then(asList(asUserBranch)),

  /** The branches that the user may give an opportunity to. */
  fetchAllBranchesByUserV2: (query: Permission) =>
    plain(apiClient.get(MS_SALE.ALL_BRANCHES_SALE, query)).then(asList(asUserBranch)),

  /** A month's plans as an RM sees them. */
  fetchRmPlanData: (query: PlanQuery) =>
    plain(apiClient.get(MS_KPI.COACHING_RM_PLAN, query, { timeout: 10_000 })).then(asList(asCoachingPlan)),

  /** A month's plans as a manager sees them. */
  fetchCbqlPlanData: (query: PlanQuery) =>
    plain(apiClient.get(MS_KPI.COACHING_CBQL_PLAN, query)).then(asList(asCoachingPlan)),

  updatePlan: (body: { data: CoachingPlanRow[] }) =>
    plain(apiClient.post(MS_KPI.COACHING_PLAN, body)).then(asStored),
}
