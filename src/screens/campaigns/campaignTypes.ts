import type { Permission } from '#/api/loginTypes'
import { asCount, asList, asRecord, asSent, asText, maybeNumber, maybeText } from '#/api/readers'

/** It goes back to the server in the type in which it came. */
export type CampaignId = ReturnType<typeof asSent>

const asItemAllocation = asRecord({ itemName: asText, unitName: asText, entrustValue: maybeNumber })
export type CampaignItemAllocation = ReturnType<typeof asItemAllocation>

/** A sale campaign. The list and the detail carry different members of it, and any may be missing. */
export const asCampaign = asRecord({
  id: asSent,
  code: asText,
  name: asText,
  status: asText,
  startDate: asSent,
  endDate: asSent,
  branchName: asText,

  // In the list
  parentCampaignName: asText,
  createdRMCode: asText,
  createdFullName: asText,

  // In the detail
  parentCampaign: asText,
  rmCode: asText,
  fullName: asText,
  branchCode: asText,
  content: asText,
  scope: asText,
  areaCode: asText,
  /** Days that a manager has for assigning the customers, and an RM for approaching them. */
  slaManager: asCount,
  slaRm: asCount,
  itemName: asText,
  campaignRmLevels: asList(asRecord({ rmLevelName: asText })),
  campaignBranchCodes: asList(asRecord({ branchCode: asText })),
  campaignItemAllocations: asList(asItemAllocation),
  campaignAttachments: asList(asRecord({ fileId: asSent, fileName: asText })),
})
export type CampaignRecord = ReturnType<typeof asCampaign>

/** Asks for the targets by branch (2) or by RM (3). */
export type AllocationQuery = Permission & { campaignId: CampaignId; type: 2 | 3 }

export const asItemHeader = asRecord({ itemName: asText, unitName: asText })
export type CampaignItemHeader = ReturnType<typeof asItemHeader>

/** What one branch or RM is to reach. */
export const asAllocationRow = asRecord({
  branchCode: maybeText,
  branchName: maybeText,
  parentBranchName: maybeText,
  region: maybeText,
  rmCode: maybeText,
  rmName: maybeText,
  /** One for each indicator, in the order of the headers. */
  value: asList(maybeNumber),
})
export type CampaignAllocationRow = ReturnType<typeof asAllocationRow>

export type CampaignCustomerQuery = Permission & {
  page: number
  size: number
  campaignId: CampaignId
  customerCode: string
  customerType: null
  taxCode: string
  approachingResult: string
  branchCodes: string[]
  rmCodes: string[]
}

/** A customer or lead assigned to a campaign. */
export const asCampaignCustomer = asRecord({
  /** Of the assignment. */
  id: asSent,
  taxCode: asText,
  customerCode: asText,
  leadCode: asText,
  customerName: asText,
  segment: asText,
  businessRegistrationNumber: asText,
  approachingTime: asSent,
  approachingResult: asText,
  note: maybeText,
  rmCode: asText,
  rmName: asText,
  rmBranchName: asText,
})
export type CampaignCustomerRow = ReturnType<typeof asCampaignCustomer>

export type ApproachResultQuery = Permission & {
  page: number
  size: number
  campaignId: CampaignId
  branchCodes: (string | number)[]
  rmCodes: string[]
  percent: null
  /** Rows by RM, else by branch. */
  isRm: boolean
  regions: string[]
}

/** How many of the assigned customers a branch or an RM has approached; the figures are shown as they come. */
export const asApproachResult = asRecord({
  branchCode: asSent,
  branchName: asText,
  rmCode: asText,
  rmName: asText,
  region: asText,
  countCustomerNotCode: asText,
  countCustomerHadCode: asText,
  totalCustomerAssigned: asText,
  countCustomerNotApproached: asText,
  countCustomerApproached: asText,
  percentApproaching: asText,
})
export type ApproachResultRow = ReturnType<typeof asApproachResult>

export type ApproachResultUpdate = {
  campaignId: CampaignId
  note: CampaignCustomerRow['note']
  approachingResult: string
  id: CampaignCustomerRow['id']
  type: 'CALL'
  rmCode: ''
  rmBranchCode: ''
}
