import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { RoleHolder } from './roleHolder'

const { MS_SALE } = ApiEndpoints
const slow = { timeout: 60_000 }

export const selectRoleApi = {
  /** Who acts for the customer of an opening file. */
  getListIdentifyPaper: (query: { onBoardingAccountId?: number }) =>
    apiClient.get<RoleHolder[] | null>(MS_SALE.GET_LIST_IDENTIFY_PAPER, query, slow),

  /** The person whom a chief accountant has authorised goes with him. */
  deleteIdentifyPaper: (query: { id: RoleHolder['id'] }) =>
    apiClient.delete(MS_SALE.DELETE_IDENTIFY_PAPER, query, slow),
}
