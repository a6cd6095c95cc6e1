import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asNothing } from '#/api/readers'
import type { StoredId } from '../saleFlowTypes'
import { asRoleHolder, type RoleHolder } from './roleHolder'

const { MS_SALE } = ApiEndpoints
const slow = { timeout: 60_000 }

export const selectRoleApi = {
  /** Loads the signatories of an account-opening request. */
  getListIdentifyPaper: (query: { onBoardingAccountId: StoredId }): Promise<RoleHolder[]> =>
    apiClient.get(MS_SALE.GET_LIST_IDENTIFY_PAPER, query, slow).then(asList(asRoleHolder)),

  /** Deletes a signatory, not only their identity document. */
  deleteIdentifyPaper: (query: { id: StoredId }) =>
    apiClient.delete(MS_SALE.DELETE_IDENTIFY_PAPER, query, slow).then(asNothing),
}
