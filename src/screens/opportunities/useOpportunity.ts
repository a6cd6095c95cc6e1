/*
 * Combines the user's permission with the code to load one opportunity. The load is disabled for
 * an empty code, as there is nothing to ask for.
 */
import { useLoad } from '#/api/useLoad'
import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'
import { detailSalesOpportunitiesApi } from './detailSalesOpportunitiesApi'

/** Loads the details of an opportunity. */
export function useOpportunity(code: string) {
  const permission = usePermission(AppConstants.RS_NAME.SALE_OPPORTUNITY_APP)
  return useLoad({
    key: ['opportunity', code],
    load: () => detailSalesOpportunitiesApi.getDetailSalesOpportunities({ code, ...permission }),
    enabled: code !== '',
  })
}
