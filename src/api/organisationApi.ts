import { apiClient } from './apiClient'
import { ApiEndpoints } from './endpoints'
import type { Permission } from './loginTypes'
import { asList, asPage, asRecord, asText, EVERYTHING, maybe, maybeText } from './readers'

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

/** An employee as two systems know him; one who looks after no customers has no `employeeCode`. */
const asRmEmployee = asRecord({
  t24Employee: maybe(asRecord({ employeeCode: maybeText, employeeName: maybeText, branchCode: maybeText })),
  hrisEmployee: maybe(asRecord({ fullName: maybeText, employeeId: maybeText })),
})
export type RmEmployeeDTO = ReturnType<typeof asRmEmployee>

/** An RM of one branch and block. */
const asSaleRm = asRecord({ hrisCode: maybeText, rmCode: maybeText, rmName: asText })
export type SaleRmDTO = ReturnType<typeof asSaleRm>

/** Somebody who may have referred a customer. */
const asPresenter = asRecord({ hrsCode: maybeText, code: maybeText, fullName: asText })
export type PresenterDTO = ReturnType<typeof asPresenter>

const asUserBranch = asRecord({ code: asText, name: asText })
export type UserBranch = ReturnType<typeof asUserBranch>

/** The bank's people and branches, as the pickers of every feature offer them. */
export const organisationApi = {
  fetchAllRM: (body: RmSearchBody) =>
    apiClient.post(MS_RM_PROFILE.FIND_ALL_RM, body, { timeout: 20_000 }).then(asPage(asRmEmployee)),

  fetchAllRMV2: (query: { blockCode: string; branchCode: string }) =>
    apiClient.get(MS_RM_PROFILE.FIND_ALL_RM_SALE, query, { timeout: 20_000 }).then(asList(asSaleRm)),

  fetchPresenter: () =>
    apiClient.get(MS_SALE.PRESENTER, undefined, { timeout: 20_000 }).then(asList(asPresenter)),

  /** The branches that the user may see. */
  fetchAllBranchesByUser: (query: Permission) =>
    apiClient.get(MS_CATEGORY.ALL_BRANCHES, query).then(asList(asUserBranch)),

  /** The branches that the user may give an opportunity to. */
  fetchAllBranchesByUserV2: (query: Permission) =>
    apiClient.get(MS_SALE.ALL_BRANCHES_SALE, query).then(asList(asUserBranch)),
}

/** The RMs whom a permission shows, all in one page: those of a block, or of every block. */
export const fetchEveryRm = (rsId: string, rmBlock?: string) =>
  organisationApi.fetchAllRM({
    crmIsActive: 'true',
    page: 0,
    rmBlock,
    rsId,
    branchCodes: [],
    scope: 'VIEW',
    size: EVERYTHING,
  })
