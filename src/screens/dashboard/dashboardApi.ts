import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

const { MS_RM_PROFILE } = ApiEndpoints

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

export const dashboardApi = {
  fetchAllRM: (body: RmSearchBody) =>
    apiClient.post<{ content?: RmEmployeeDTO[] | null }>(MS_RM_PROFILE.FIND_ALL_RM, body, {
      timeout: 20_000,
    }),
}
