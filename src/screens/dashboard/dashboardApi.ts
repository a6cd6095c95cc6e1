import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

const { MS_CATEGORY, MS_RM_PROFILE, MS_SALE } = ApiEndpoints

export type RmSearchBody = {
  crmIsActive: 'true'
  page: number
  rmBlock?: string
  rsId: string
  branchCodes?: string[]
  scope: 'VIEW'
  search?: string
  size: number
}

/** An employee as two systems know him; one who looks after no customers has no `employeeCode`. */
export type RmEmployeeDTO = {
  t24Employee?: {
    employeeCode?: string | null
    employeeName?: string | null
    branchCode?: string | null
  } | null
  hrisEmployee?: { fullName?: string | null; employeeId?: string | null } | null
}

/** A unit that the user may see, with the branch above it. */
export type BranchDomainDTO = {
  code: string
  name: string
  region?: string
  parentCode?: string
  parentName?: string
}

export type BranchRmDTO = { rmCode: string; rmName: string; branchCode: string }

/** An RM of one branch and block. */
export type SaleRmDTO = { hrisCode?: string | null; rmCode?: string | null; rmName: string }

/** Somebody who may have referred a customer. */
export type PresenterDTO = { hrsCode?: string | null; code?: string | null; fullName: string }

export const dashboardApi = {
  fetchAllRM: (body: RmSearchBody) =>
    apiClient.post<{ content?: RmEmployeeDTO[] | null }>(MS_RM_PROFILE.FIND_ALL_RM, body, {
      timeout: 20_000,
    }),

  fetchBranchesByDomain: (query: { rsId: string; scope: 'VIEW' }) =>
    apiClient.get<BranchDomainDTO[]>(MS_CATEGORY.BRANCHES_BY_DOMAIN, query),

  GetRMInBranches: (body: { blockCode: string; branchCodes: string[] }) =>
    apiClient.post<BranchRmDTO[]>(MS_RM_PROFILE.FIND_ALL_RM_IN_BRANCHES, body),

  fetchAllRMV2: (query: { blockCode: string; branchCode: string }) =>
    apiClient.get<SaleRmDTO[]>(MS_RM_PROFILE.FIND_ALL_RM_SALE, query, { timeout: 20_000 }),

  fetchPresenter: () => apiClient.get<PresenterDTO[]>(MS_SALE.PRESENTER, undefined, { timeout: 20_000 }),
}
