import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { DateBound } from '#/store/createListFilterSlice'

const { MS_CUSTOMER_ORG } = ApiEndpoints

type ListRequest = {
  pageNumber: number
  pageSize: number
  rsId: string
  scope: 'VIEW'
  customerCode: string
  customerName: string
  taxCode: string
}

export type OnboardListRequest = ListRequest & {
  startApproachDate: DateBound
  endApproachDate: DateBound
  startAllotmentDate: DateBound
  endAllotmentDate: DateBound
  miningStatus: number | null
  sector: string | null
  rmCodes: string[]
  branches: string[]
  /** 1 for customers with a code at the bank, 0 for those without. */
  customerType: number | null
}

/** A customer or lead on its way into the online channel; any member may be missing. */
export type OnboardCustomer = {
  customerCode?: string | null
  leadCode?: string | null
  customerName?: string | null
  taxCode?: string | null
  segment?: string | null
  businessRegistrationNumber?: string | null
  stepChannel?: string | null
  statusChannel?: string | null
  /** Whether it has made a transaction in its first 30 days. */
  transactionStatus?: boolean | null
  assignedDate?: string | number | null
  approachDate?: string | number | null
  branchName?: string | null
  manageRM?: string | null
  phoneT24?: string | null
  emailT24?: string | null
}

export type MicrolendingRequest = ListRequest & { statusId: string | null }

/** One small loan and who asks for it; any member may be missing. */
export type MicrolendingFile = {
  customerCode?: string | null
  customerName?: string | null
  taxCode?: string | null
  businessRegistrationNumber?: string | null
  segment?: string | null
  /** The customer's code in the online channel. */
  qeltoId?: string | null
  loanId?: string | null
  createdDate?: string | null
  purpose?: string | null
  proposalAmount?: number | string | null
  statusId?: number | string | null
  branchCode?: string | null
  rmCode?: string | null
}

export const onboardListApi = {
  getNumberOnboard: (body: OnboardListRequest) =>
    apiClient.post<number>(MS_CUSTOMER_ORG.LIST_NUMBER_ONBOARD, body),

  getListOnboard: (body: OnboardListRequest) =>
    apiClient.post<{ content?: OnboardCustomer[] | null }>(MS_CUSTOMER_ORG.LIST_ONBOARD, body),

  getListMicrolending: (body: MicrolendingRequest) =>
    apiClient.post<{ content?: MicrolendingFile[] | null; totalPages: number }>(
      MS_CUSTOMER_ORG.LIST_MICROLENDING,
      body,
    ),
}
