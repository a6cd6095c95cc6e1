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

/** Despite its name, this is a customer check (KYC) for which the RM must provide documents. */
const asOpeningRequest = asRecord({ RM_CODE: maybeText, PCS_STATUS: maybeText })
export type OpeningRequest = ReturnType<typeof asOpeningRequest>

type OpeningQuery = { rmCode: string; branchCodeCap1?: string; scope: string; rsId: string }

type NumberChoice = {
  onBoardingAccountId: StoredId
  /** The vanity account number and its fees in encrypted form, or "" for a normal account number. */
  encryptData: string
  taxCode: string
  resetToNormalAccount: boolean
}

export const saleFlowApi = {
  /**
   * Loads the available vanity account numbers that contain `expectedString`. `accountLength` contains the
   * allowed lengths, such as "13;12".
   */
  beautifulAccount: (accountLength: string, expectedString: string) =>
    apiClient
      .get(MS_SALE.BEAUTIFUL_ACCOUNT, { accountLength, expectedString }, options)
      .then(asList(asNumberGroup)),

  /** Saves the chosen account number. For a vanity account number, the response may lack some fields. */
  chooseAccount: (choice: NumberChoice) =>
    apiClient
      .post(MS_SALE.CHOOSE_ACCOUNT, choice, options)
      .then(choice.resetToNormalAccount ? asSavedAccount : asAccountReply),

  CheckchooseAccount: (query: OpeningQuery) =>
    apiClient.post(MS_SALE.CHECK_CHOOSE_ACCOUNT, query, options).then(asList(asOpeningRequest)),

  getServicePackageAPI: () => apiClient.get(MS_SALE.SERVICE_PACKAGE).then(asList(asServicePackage)),
}
