import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

const { MS_CATEGORY } = ApiEndpoints

export type UserBranch = { code: string; name: string }

export const coachingApi = {
  /** The branches that the user may see. */
  fetchAllBranchesByUser: (query: { scope: 'VIEW'; rsId: string }) =>
    apiClient.get<UserBranch[]>(MS_CATEGORY.ALL_BRANCHES, query),
}
