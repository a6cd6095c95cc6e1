import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type {
  ProductWarningSearch,
  RevenueCommitmentRow,
  RevenueCommitmentSearch,
  SlaWarningRow,
  SlaWarningSearch,
  WarningPage,
  WarningProductDTO,
} from './warningTypes'

const { MS_CUSTOMER_ORG, MS_REPORT } = ApiEndpoints

export const warningApiV2 = {
  getListOnboard: (body: ProductWarningSearch) =>
    apiClient.post<WarningPage<WarningProductDTO>>(MS_CUSTOMER_ORG.LIST_WARNING, body),

  getListSLA: (body: SlaWarningSearch) =>
    apiClient.post<WarningPage<SlaWarningRow>>(MS_REPORT.WARNING_SLA, body),

  getListWarningDT: (body: RevenueCommitmentSearch) =>
    apiClient.post<WarningPage<RevenueCommitmentRow>>(MS_REPORT.WARNING_DT, body),
}
