import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { UserBranch } from '#/screens/coaching/coachingApi'

export const upgradeCardApi = {
  /** The branches that the user manages under a permission: none for an RM. */
  getBranchByUser: (query: { scope: 'VIEW'; rsId: string }) =>
    apiClient.get<UserBranch[]>(ApiEndpoints.MS_CATEGORY.CHECK_RM, query),
}
