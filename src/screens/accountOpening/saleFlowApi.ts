import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { NumberGroup, OnboardingAccount, ServicePackage } from './saleFlowTypes'

const { MS_SALE } = ApiEndpoints
const options = { timeout: 45_000 }

/** An account-opening request; the service writes its fields in capitals. */
export type OpeningRequest = { REQUEST?: string; RM_CODE?: string; PCS_STATUS?: string }

type OpeningQuery = { rmCode: string; branchCodeCap1?: string; scope: string; rsId: string }

type NumberChoice = {
  onBoardingAccountId?: number
  /** The beautiful number and its fees; "" for a normal one. */
  encryptData: string
  taxCode: string
  resetToNormalAccount: boolean
}

export const saleFlowApi = {
  /** Free numbers of the wished lengths, joined by ";", that hold a text. */
  beautifulAccount: (accountLength: string, expectedString: string) =>
    apiClient.get<NumberGroup[] | null>(
      MS_SALE.BEAUTIFUL_ACCOUNT,
      { accountLength, expectedString },
      options,
    ),

  chooseAccount: (choice: NumberChoice) =>
    apiClient.post<OnboardingAccount>(MS_SALE.CHOOSE_ACCOUNT, choice, options),

  CheckchooseAccount: (query: OpeningQuery) =>
    apiClient.post<OpeningRequest[]>(MS_SALE.CHECK_CHOOSE_ACCOUNT, query, options),

  getServicePackageAPI: () => apiClient.get<ServicePackage[]>(MS_SALE.SERVICE_PACKAGE),
}
