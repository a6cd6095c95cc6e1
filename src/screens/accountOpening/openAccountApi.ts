/*
 * Builds the HTTP calls of the account opening on the shared `apiClient` and passes each reply
 * through a reader before the caller gets it. Many steps need only the id of the onboarding
 * account, so the curried helpers `post` and `put` turn a path into a function of that id.
 * Requests that need a code, a delete or a screening query are written out.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asNothing, maybe, type Reader } from '#/api/readers'
import { AppConstants } from '#/utils/constants'
import {
  asAccountReply,
  asLastScreening,
  asSavedAccount,
  asScreeningResult,
  type ScreeningQuery,
  type StoredId,
} from './saleFlowTypes'

const { MS_SALE } = ApiEndpoints
/**
 * The screening calls pass this instead of `options`, so the 60-second limit does not apply to
 * them.
 */
const screening = { timeout: AppConstants.TIMEOUT_BYPASS_OFSSA }

const options = (params: object) => ({ params, timeout: 60_000 })

/**
 * The path and reader are bound once, which leaves a function of the id alone. That is the shape
 * the opening pages hand to `updateAccount` as `call`.
 */
const post =
  <Answer>(path: string, asAnswer: Reader<Answer>) =>
  (onBoardingAccountId: StoredId) =>
    apiClient.post(path, {}, options({ onBoardingAccountId })).then(asAnswer)

const put = (path: string) => (onBoardingAccountId: StoredId) =>
  apiClient.put(path, {}, options({ onBoardingAccountId })).then(asSavedAccount)

/** HTTP requests for opening an account, including the financial crime screening. */
export const openAccountApi = {
  openCode: post(MS_SALE.OPEN_CODE, asSavedAccount),
  openAccount: post(MS_SALE.CREATE_ACCOUNT, asSavedAccount),
  createQelto: post(MS_SALE.CREATE_QELTO_ACCOUNT, asAccountReply),

  sendApprovalCode: post(MS_SALE.POST_SEND_APPROVAL_CODE, asSavedAccount),
  // `Level3` depends on this promise rejecting for a bad code: a rejection marks the field as
  // wrong, and success starts the remaining requests.
  verifyApprovalCode: (onBoardingAccountId: StoredId, code: string) =>
    apiClient
      .post(MS_SALE.POST_VERIFY_APPROVAL_CODE, {}, options({ onBoardingAccountId, code }))
      .then(asNothing),

  customerIdentification: put(MS_SALE.PUT_CUSTOMER_IDENTIFICATION),
  accountIdentification: put(MS_SALE.PUT_ACCOUNT_IDENTIFICATION),
  putPackageQelto: put(MS_SALE.PUT_PACKAGE_QELTO),
  // `delete` takes the id as its second argument and the timeout separately, so `options` does not
  // fit here.
  deleteQeltoUser: (onBoardingAccountId: StoredId) =>
    apiClient
      .delete(MS_SALE.DELETE_QELTO_USER, { onBoardingAccountId }, { timeout: 60_000 })
      .then(asSavedAccount),
  editQeltoUser: put(MS_SALE.PUT_QELTO_USER),
  createQeltoUser: post(MS_SALE.POST_QELTO_USER, asSavedAccount),

  /** Ends the account opening after the manager has rejected it. */
  postProcessDone: post(MS_SALE.POST_PROCESS_DONE, asNothing),

  postCheckFinancialCrimeRisk: (query: ScreeningQuery) =>
    apiClient.post(MS_SALE.CHECK_RISK, query, screening).then(asScreeningResult),

  /** Requests the result of a pending screening again. */
  postCheckStatusFinancialCrimeRisk: (query: ScreeningQuery) =>
    apiClient.post(MS_SALE.CHECK_RISK_STATUS, query, screening).then(asScreeningResult),

  // Here the id goes in the request body, not in `params` as in the helpers above.
  postCheckDataChange: (onBoardingAccountId: StoredId) =>
    apiClient
      .post(MS_SALE.CHECK_ACCOUNT_DATA_CHANGE, { onBoardingAccountId }, screening)
      .then(maybe(asLastScreening)),
}
