import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { BranchRM, Country, EnterpriseInfo, OnboardingAccount, StoredFile } from './saleFlowTypes'

const { MS_RM_PROFILE, MS_SALE } = ApiEndpoints
const slow = { timeout: 60_000 }

/** A province, district or ward; `newName` is what it is called since the districts are gone. */
export type Place = { key: string; value?: string | null; newName?: string | null }

/** An industry, or a group of them: only industries have a `loai`, the id of their group. */
export type IndustryItem = { id: string; loanPurpose?: string | null; loai?: string | null }

/** How far the account of a business customer has come: a value of `SEARCH_TYPE`. */
export type AccountStatus = {
  status: number
  cardIdentification?: boolean | null
  account?: OnboardingAccount | null
}

export const saleApi = {
  /** Looks a customer up by the number of a paper (`type` 2) or by the customer code (`type` 1). */
  fetchAccountInfoV2: (nationalIdType: string, query: string, type: 1 | 2) =>
    apiClient.get<AccountStatus>(MS_SALE.CHECK_ACCOUNT_V2, { nationalIdType, query, type }),

  /** What lies in a place, or the provinces of "VN". */
  fetchTownDistrict: (locationCode: string, isWard: boolean, addressTypeNum: number) =>
    apiClient.get<Place[]>(MS_SALE.TOWN_DISTRICT, { locationCode, isWard, addressTypeNum }),

  fetchIndustry: () => apiClient.get<IndustryItem[]>(MS_SALE.INDUSTRY),

  fetchCountry: () => apiClient.get<Country[]>(MS_SALE.COUNTRY),

  fetchRMByBranch: () => apiClient.get<BranchRM[]>(MS_RM_PROFILE.FIND_RM_BY_BRANCH),

  /** `isFinish` 0 saves a draft. */
  saveCustomerInfo: (info: EnterpriseInfo & { id?: number; isFinish: 0 | 1 }) =>
    apiClient.post<OnboardingAccount | null>(MS_SALE.SAVE_CUSTOMER_INFO, info, slow),

  /** The pictures of an identity paper. */
  uploadGtttStep2: (form: FormData) => apiClient.post<StoredFile[]>(MS_SALE.UPLOAD_GTTT, form, slow),

  identityPaper: (body: { onBoardingAccountId?: number; encryptData: string }) =>
    apiClient.post(MS_SALE.SAVE_GTTT, body, slow),

  approvalLevel: (onBoardingAccountId: number | undefined, level1: boolean) =>
    apiClient.get(MS_SALE.APPROVAL_LEVEL, { onBoardingAccountId, level1 }),

  confirmSignature: (onBoardingAccountId?: number) =>
    apiClient.post<OnboardingAccount>(
      MS_SALE.CONFIRM_SIGNATURE,
      {},
      { params: { onBoardingAccountId }, ...slow },
    ),
}
