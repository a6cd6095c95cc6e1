import { useLoad } from '#/api/useLoad'
import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'
import { detailSalesOpportunitiesApi } from './detailSalesOpportunitiesApi'

/** One opportunity whole. */
export function useOpportunity(code: string) {
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.SALE_OPPORTUNITY_APP)?.rsid ?? ''
  return useLoad({
    key: ['opportunity', code],
    load: () => detailSalesOpportunitiesApi.getDetailSalesOpportunities({ code, rsId, scope: 'VIEW' }),
    enabled: code !== '',
  })
}
