import { apiClient } from './apiClient'
import { ApiEndpoints } from './endpoints'
import type { Permission } from './loginTypes'
import { ALL_ROWS, asList, asPage, asRecord, asText, maybe, maybeText } from './readers'

const { MS_CATEGORY, MS_RM_PROFILE, MS_SALE } = ApiEndpoints

type RmSearchBody = {
  crmIsActive: 'true'
  page: number
  rmBlock?: string
  rsId: string
  branchCodes?: string[]
  scope: 'VIEW'
  search?: string
  size: number
}

/** An employee's data from two systems. Only RMs have an `employeeCode`. */
const asRmEmployee = asRecord({
  t24Employee: maybe(asRecord({ employeeCode: maybeText, employeeName: maybeText, branchCode: maybeText })),
  hrisEmployee: maybe(asRecord({ fullName: maybeText, employeeId: maybeText })),
})
export type RmEmployeeDTO = ReturnType<typeof asRmEmployee>

/** An RM in the response of `fetchAllRMV2`. */
const asSaleRm = asRecord({ hrisCode: maybeText, rmCode: maybeText, rmName: asText })
export type SaleRmDTO = ReturnType<typeof asSaleRm>

/** An employee who can be selected as the referrer of an opportunity. */
const asPresenter = asRecord({ hrsCode: maybeText, code: maybeText, fullName: asText })
export type PresenterDTO = ReturnType<typeof asPresenter>

const asUserBranch = asRecord({ code: asText, name: asText })
export type UserBranch = ReturnType<typeof asUserBranch>

/** Loads employees and branches for the pickers of several features. */
export const organisationApi = {
  fetchAllRM: (body: RmSearchBody) =>
    apiClient.post(MS_RM_PROFILE.FIND_ALL_RM, body, { timeout: 20_000 }).then(asPage(asRmEmployee)),

  fetchAllRMV2: (query: { blockCode: string; branchCode: string }) =>
    apiClient.get(MS_RM_PROFILE.FIND_ALL_RM_SALE, query, { timeout: 20_000 }).then(asList(asSaleRm)),

  fetchPresenter: () =>
    apiClient.get(MS_SALE.PRESENTER, undefined, { timeout: 20_000 }).then(asList(asPresenter)),

  /** Loads the branches that the user can see. */
  fetchAllBranchesByUser: (query: Permission) =>
    apiClient.get(MS_CATEGORY.ALL_BRANCHES, query).then(asList(asUserBranch)),

  /** Loads the branches that the user can assign an opportunity to. */
  fetchAllBranchesByUserV2: (query: Permission) =>
    apiClient.get(MS_SALE.ALL_BRANCHES_SALE, query).then(asList(asUserBranch)),
}

/** Loads the active employees that the user may see. Some aren't RMs and have no `employeeCode`. */
export const fetchAllRms = (rsId: string, rmBlock?: string) =>
  organisationApi.fetchAllRM({
    crmIsActive: 'true',
    page: 0,
    rmBlock,
    rsId,
    branchCodes: [],
    scope: 'VIEW',
    size: ALL_ROWS,
  })
