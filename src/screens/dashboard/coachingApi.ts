import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

const { MS_CATEGORY, MS_SALE } = ApiEndpoints

export type UserBranch = { code: string; name: string }

export const coachingApi = {
  /** The branches that the user may see. */
  fetchAllBranchesByUser: (query: { scope: 'VIEW'; rsId: string }) =>
    apiClient.get<UserBranch[]>(MS_CATEGORY.ALL_BRANCHES, query),

  /** The branches that the user may give an opportunity to. */
  fetchAllBranchesByUserV2: (query: { scope: 'VIEW'; rsId: string }) =>
    apiClient.get<UserBranch[]>(MS_SALE.ALL_BRANCHES_SALE, query),
}
