import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { plain } from '#/screens/dashboard/dashboardApi'
import type { Permission } from '#/session/usePermission'
import type { CoachingPlanRow, CoachingSuggestionRow } from './coachingTypes'

const { MS_CATEGORY, MS_KPI, MS_SALE } = ApiEndpoints

/** `date` is a month, "MM/YYYY". */
type PlanQuery = Permission & { date: string; search: '' }

export type UserBranch = { code: string; name: string }

export const coachingApi = {
  fetchCoachingData: (body: Permission) =>
    plain(apiClient.post<CoachingSuggestionRow[] | null>(MS_KPI.COACHING_SUGGEST, body, { timeout: 20_000 })),

  /** The branches that the user manages; whoever manages one is a manager. */
  fetchBranchesByUser: (query: Permission | PlanQuery) =>
    plain(apiClient.get<UserBranch[] | null>(MS_CATEGORY.BRANCHES_BY_USER, query)),

  /** The branches that the user may see. */
  fetchAllBranchesByUser: (query: Permission) =>
    plain(apiClient.get<UserBranch[]>(MS_CATEGORY.ALL_BRANCHES, query)),

  /** The branches that the user may give an opportunity to. */
  fetchAllBranchesByUserV2: (query: Permission) =>
    plain(apiClient.get<UserBranch[]>(MS_SALE.ALL_BRANCHES_SALE, query)),

  /** A month's plans as an RM sees them. */
  fetchRmPlanData: (query: PlanQuery) =>
    plain(apiClient.get<CoachingPlanRow[] | null>(MS_KPI.COACHING_RM_PLAN, query, { timeout: 10_000 })),

  /** A month's plans as a manager sees them. */
  fetchCbqlPlanData: (query: PlanQuery) =>
    plain(apiClient.get<CoachingPlanRow[] | null>(MS_KPI.COACHING_CBQL_PLAN, query)),

  /** Answers the rows as they are stored. */
  updatePlan: (body: { data: CoachingPlanRow[] }) =>
    plain(apiClient.post<CoachingPlanRow[]>(MS_KPI.COACHING_PLAN, body)),
}
