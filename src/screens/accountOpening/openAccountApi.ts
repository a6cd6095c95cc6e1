import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { AppConstants } from '#/utils/constants'
import type { LastScreening, OnboardingAccount, ScreeningQuery, ScreeningResult } from './saleFlowTypes'

const { MS_SALE } = ApiEndpoints
const screening = { timeout: AppConstants.TIMEOUT_BYPASS_OFSSA }

type OpeningCall = (onBoardingAccountId?: number) => Promise<OnboardingAccount>

const options = (params: object) => ({ params, timeout: 60_000 })

const post =
  (path: string): OpeningCall =>
  onBoardingAccountId =>
    apiClient.post(path, {}, options({ onBoardingAccountId }))

const put =
  (path: string): OpeningCall =>
  onBoardingAccountId =>
    apiClient.put(path, {}, options({ onBoardingAccountId }))

/** Turns an opening file into an account, one call after the other. */
export const openAccountApi = {
  openCode: post(MS_SALE.OPEN_CODE),
  openAccount: post(MS_SALE.CREATE_ACCOUNT),
  createQelto: post(MS_SALE.CREATE_QELTO_ACCOUNT),

  sendApprovalCode: post(MS_SALE.POST_SEND_APPROVAL_CODE),
  verifyApprovalCode: (onBoardingAccountId: number | undefined, code: string) =>
    apiClient.post(MS_SALE.POST_VERIFY_APPROVAL_CODE, {}, options({ onBoardingAccountId, code })),

  customerIdentification: put(MS_SALE.PUT_CUSTOMER_IDENTIFICATION),
  accountIdentification: put(MS_SALE.PUT_ACCOUNT_IDENTIFICATION),
  putPackageQelto: put(MS_SALE.PUT_PACKAGE_QELTO),
  deleteQeltoUser: (onBoardingAccountId?: number) =>
    apiClient.delete<OnboardingAccount>(
      MS_SALE.DELETE_QELTO_USER,
      { onBoardingAccountId },
      { timeout: 60_000 },
    ),
  editQeltoUser: put(MS_SALE.PUT_QELTO_USER),
  createQeltoUser: post(MS_SALE.POST_QELTO_USER),

  /** Ends the opening after the manager's refusal. */
  postProcessDone: post(MS_SALE.POST_PROCESS_DONE),

  postCheckFinancialCrimeRisk: (query: ScreeningQuery) =>
    apiClient.post<ScreeningResult | null>(MS_SALE.CHECK_RISK, query, screening),

  /** Asks again about a screening that was not decided yet. */
  postCheckStatusFinancialCrimeRisk: (query: ScreeningQuery) =>
    apiClient.post<ScreeningResult | null>(MS_SALE.CHECK_RISK_STATUS, query, screening),

  postCheckDataChange: (onBoardingAccountId?: number) =>
    apiClient.post<LastScreening | null>(
      MS_SALE.CHECK_ACCOUNT_DATA_CHANGE,
      { onBoardingAccountId },
      screening,
    ),
}
