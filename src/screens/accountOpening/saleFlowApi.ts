import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asRecord, maybeText } from '#/api/readers'
import {
  asAccountReply,
  asNumberGroup,
  asSavedAccount,
  asServicePackage,
  type StoredId,
} from './saleFlowTypes'

const { MS_SALE } = ApiEndpoints
const options = { timeout: 45_000 }

/** An account-opening request; the service writes its fields in capitals. */
const asOpeningRequest = asRecord({ RM_CODE: maybeText, PCS_STATUS: maybeText })
export type OpeningRequest = ReturnType<typeof asOpeningRequest>

type OpeningQuery = { rmCode: string; branchCodeCap1?: string; scope: string; rsId: string }

type NumberChoice = {
  onBoardingAccountId: StoredId
  /** The beautiful number and its fees; "" for a normal one. */
  encryptData: string
  taxCode: string
  resetToNormalAccount: boolean
}

export const saleFlowApi = {
  /** Free numbers of the wished lengths, joined by ";", that hold a text. */
  beautifulAccount: (accountLength: string, expectedString: string) =>
    apiClient
      .get(MS_SALE.BEAUTIFUL_ACCOUNT, { accountLength, expectedString }, options)
      .then(asList(asNumberGroup)),

  /** The answer to a beautiful number is laid over the held file, and need not be whole. */
  chooseAccount: (choice: NumberChoice) =>
    apiClient
      .post(MS_SALE.CHOOSE_ACCOUNT, choice, options)
      .then(choice.resetToNormalAccount ? asSavedAccount : asAccountReply),

  CheckchooseAccount: (query: OpeningQuery) =>
    apiClient.post(MS_SALE.CHECK_CHOOSE_ACCOUNT, query, options).then(asList(asOpeningRequest)),

  getServicePackageAPI: () => apiClient.get(MS_SALE.SERVICE_PACKAGE).then(asList(asServicePackage)),
}
