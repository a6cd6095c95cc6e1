import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asNothing } from '#/api/readers'
import type { StoredId } from '../saleFlowTypes'
import { asRoleHolder, type RoleHolder } from './roleHolder'

const { MS_SALE } = ApiEndpoints
const slow = { timeout: 60_000 }

export const selectRoleApi = {
  /** Who acts for the customer of an opening file. */
  getListIdentifyPaper: (query: { onBoardingAccountId: StoredId }): Promise<RoleHolder[]> =>
    apiClient.get(MS_SALE.GET_LIST_IDENTIFY_PAPER, query, slow).then(asList(asRoleHolder)),

  /** The person whom a chief accountant has authorised goes with him. */
  deleteIdentifyPaper: (query: { id: StoredId }) =>
    apiClient.delete(MS_SALE.DELETE_IDENTIFY_PAPER, query, slow).then(asNothing),
}
