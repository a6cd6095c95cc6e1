import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asPageOrNone } from '#/api/readers'
import {
  asRevenueCommitment,
  asSlaWarning,
  asWarningProduct,
  type ProductWarningSearch,
  type RevenueCommitmentSearch,
  type SlaWarningSearch,
} from './warningTypes'

const { MS_CUSTOMER_ORG, MS_REPORT } = ApiEndpoints

export const warningApiV2 = {
  getListOnboard: (body: ProductWarningSearch) =>
    apiClient.post(MS_CUSTOMER_ORG.LIST_WARNING, body).then(asPageOrNone(asWarningProduct)),

  getListSLA: (body: SlaWarningSearch) =>
    apiClient.post(MS_REPORT.WARNING_SLA, body).then(asPageOrNone(asSlaWarning)),

  getListWarningDT: (body: RevenueCommitmentSearch) =>
    apiClient.post(MS_REPORT.WARNING_DT, body).then(asPageOrNone(asRevenueCommitment)),
}
