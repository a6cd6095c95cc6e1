import type { Permission } from '#/api/loginTypes'
import { asCount, asList, asRecord, asText, asTextOrNumber, maybeNumber, maybeText } from '#/api/readers'

/** ID of a campaign. It is sent back to the server unchanged. */
export type CampaignId = ReturnType<typeof asTextOrNumber>

const asItemAllocation = asRecord({ itemName: asText, unitName: asText, entrustValue: maybeNumber })
export type CampaignItemAllocation = ReturnType<typeof asItemAllocation>

/** A row of the campaign list, or the details of a single campaign. */
export const asCampaign = asRecord({
  id: asTextOrNumber,
  code: asText,
  name: asText,
  status: asText,
  startDate: asTextOrNumber,
  endDate: asTextOrNumber,
  branchName: asText,

  // The next three fields are only in the response for the campaign list.
  parentCampaignName: asText,
  createdRMCode: asText,
  createdFullName: asText,

  // The remaining fields are only in the response for a single campaign.
  parentCampaign: asText,
  rmCode: asText,
  fullName: asText,
  branchCode: asText,
  content: asText,
  scope: asText,
  areaCode: asText,
  /**
   * A manager must assign the campaign's customers to RMs within this many days. RMs must approach their
   * customers within `slaRm` days.
   */
  slaManager: asCount,
  slaRm: asCount,
  itemName: asText,
  campaignRmLevels: asList(asRecord({ rmLevelName: asText })),
  campaignBranchCodes: asList(asRecord({ branchCode: asText })),
  campaignItemAllocations: asList(asItemAllocation),
  campaignAttachments: asList(asRecord({ fileId: asTextOrNumber, fileName: asText })),
})
export type CampaignRecord = ReturnType<typeof asCampaign>

/** Query for the sales targets by branch (`type` 2) or by RM (`type` 3). */
export type AllocationQuery = Permission & { campaignId: CampaignId; type: 2 | 3 }

export const asItemHeader = asRecord({ itemName: asText, unitName: asText })
export type CampaignItemHeader = ReturnType<typeof asItemHeader>

/** The sales targets of one branch or RM. */
export const asAllocationRow = asRecord({
  branchCode: maybeText,
  branchName: maybeText,
  parentBranchName: maybeText,
  region: maybeText,
  rmCode: maybeText,
  rmName: maybeText,
  /** One number per campaign target, in the order of the table's columns. */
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
  /** ID of the customer's assignment to the campaign. */
  id: asTextOrNumber,
  taxCode: asText,
  customerCode: asText,
  leadCode: asText,
  customerName: asText,
  segment: asText,
  businessRegistrationNumber: asText,
  approachingTime: asTextOrNumber,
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
  /** If true, the response has one row per RM, otherwise one per branch. */
  isRm: boolean
  regions: string[]
}

/** How many of the assigned customers a branch or RM has approached. */
export const asApproachResult = asRecord({
  branchCode: asTextOrNumber,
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
