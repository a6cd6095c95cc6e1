import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asPage, asRecord, asText, asTextOrNumber, maybeFlag, maybeNumber } from '#/api/readers'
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
  /** 1 finds only customers with a customer code, 0 only those without one, and null finds all. */
  customerType: number | null
}

/** A customer or lead being onboarded to online banking. */
const asOnboardCustomer = asRecord({
  customerCode: asText,
  leadCode: asText,
  customerName: asText,
  taxCode: asText,
  segment: asText,
  businessRegistrationNumber: asText,
  stepChannel: asText,
  statusChannel: asText,
  /** Shown in the column "GD trong 30 ngày đầu" (transaction in the first 30 days). */
  transactionStatus: maybeFlag,
  assignedDate: asTextOrNumber,
  approachDate: asTextOrNumber,
  branchName: asText,
  manageRM: asText,
  phoneT24: asText,
  emailT24: asText,
})
export type OnboardCustomer = ReturnType<typeof asOnboardCustomer>

export type MicrolendingRequest = ListRequest & { statusId: string | null }

/** An application for a small loan, and the customer who made it. */
const asMicrolendingFile = asRecord({
  customerCode: asText,
  customerName: asText,
  taxCode: asText,
  businessRegistrationNumber: asText,
  segment: asText,
  /** The customer's ID in online banking. */
  qeltoId: asText,
  loanId: asText,
  createdDate: asTextOrNumber,
  purpose: asText,
  proposalAmount: asText,
  statusId: asTextOrNumber,
  branchCode: asText,
  rmCode: asText,
})
export type MicrolendingFile = ReturnType<typeof asMicrolendingFile>

export const onboardListApi = {
  getNumberOnboard: (body: OnboardListRequest) =>
    apiClient.post(MS_CUSTOMER_ORG.LIST_NUMBER_ONBOARD, body).then(maybeNumber),

  getListOnboard: (body: OnboardListRequest) =>
    apiClient.post(MS_CUSTOMER_ORG.LIST_ONBOARD, body).then(asPage(asOnboardCustomer)),

  getListMicrolending: (body: MicrolendingRequest) =>
    apiClient.post(MS_CUSTOMER_ORG.LIST_MICROLENDING, body).then(asPage(asMicrolendingFile)),
}
