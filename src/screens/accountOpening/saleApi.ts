import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asNothing, asRecord, asText, maybe, maybeFlag, maybeNumber, maybeText } from '#/api/readers'
import {
  asBranchRM,
  asCountry,
  asOnboardingAccount,
  asSavedAccount,
  type EnterpriseInfo,
  type StoredId,
} from './saleFlowTypes'

const { MS_RM_PROFILE, MS_SALE } = ApiEndpoints
const slow = { timeout: 60_000 }

/** A province, district or ward from before July 2025. `newName` is the place that has replaced it. */
const asPlace = asRecord({ key: asText, value: asText, newName: asText })
export type Place = ReturnType<typeof asPlace>

/** An industry or an industry group. Only industries have a `loai`: the id of their group. */
const asIndustryItem = asRecord({ id: asText, loanPurpose: asText, loai: maybeText })
export type IndustryItem = ReturnType<typeof asIndustryItem>

/** Status of a business customer. `SEARCH_TYPE` lists the values of `status`. */
const asAccountStatus = asRecord({
  status: maybeNumber,
  cardIdentification: maybeFlag,
  account: maybe(asOnboardingAccount),
})
export type AccountStatus = ReturnType<typeof asAccountStatus>

export const saleApi = {
  /** Finds a business customer. `type`: 1 = by customer code, 2 = by tax code or registration number. */
  fetchAccountInfoV2: (nationalIdType: string, query: string, type: 1 | 2) =>
    apiClient.get(MS_SALE.CHECK_ACCOUNT_V2, { nationalIdType, query, type }).then(asAccountStatus),

  /** Loads the areas directly inside the area `locationCode`. "VN" (Vietnam) returns the provinces. */
  fetchTownDistrict: (locationCode: string, isWard: boolean, addressTypeNum: number) =>
    apiClient.get(MS_SALE.TOWN_DISTRICT, { locationCode, isWard, addressTypeNum }).then(asList(asPlace)),

  fetchIndustry: () => apiClient.get(MS_SALE.INDUSTRY).then(asList(asIndustryItem)),

  fetchCountry: () => apiClient.get(MS_SALE.COUNTRY).then(asList(asCountry)),

  fetchRMByBranch: () => apiClient.get(MS_RM_PROFILE.FIND_RM_BY_BRANCH).then(asList(asBranchRM)),

  /** `isFinish: 0` saves a draft. */
  saveCustomerInfo: (info: EnterpriseInfo & { id: StoredId; isFinish: 0 | 1 }) =>
    apiClient
      .post(MS_SALE.SAVE_CUSTOMER_INFO, info, slow)
      .then(info.isFinish ? maybe(asSavedAccount) : () => undefined),

  /** Uploads the photos of an identity document. */
  uploadGtttStep2: (form: FormData) => apiClient.post(MS_SALE.UPLOAD_GTTT, form, slow).then(asNothing),

  identityPaper: (body: { onBoardingAccountId: StoredId; encryptData: string }) =>
    apiClient.post(MS_SALE.SAVE_GTTT, body, slow).then(asNothing),

  approvalLevel: (onBoardingAccountId: StoredId, level1: boolean) =>
    apiClient.get(MS_SALE.APPROVAL_LEVEL, { onBoardingAccountId, level1 }).then(asNothing),

  confirmSignature: (onBoardingAccountId: StoredId) =>
    apiClient
      .post(MS_SALE.CONFIRM_SIGNATURE, {}, { params: { onBoardingAccountId }, ...slow })
      .then(asSavedAccount),
}
