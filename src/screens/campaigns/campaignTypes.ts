import type { Permission } from '#/session/usePermission'

type Text = string | null
type Day = string | number | null

/** A sale campaign. The list and the detail carry different members of it, and any may be missing. */
export type CampaignRecord = {
  id?: string | number
  code?: Text
  name?: Text
  status?: Text
  startDate?: Day
  endDate?: Day
  branchName?: Text

  // In the list
  parentCampaignName?: Text
  createdRMCode?: Text
  createdFullName?: Text

  // In the detail
  parentCampaign?: Text
  rmCode?: Text
  fullName?: Text
  branchCode?: Text
  content?: Text
  scope?: Text
  areaCode?: Text
  /** Days that a manager has for assigning the customers, and an RM for approaching them. */
  slaManager?: number | null
  slaRm?: number | null
  itemName?: Text
  campaignRmLevels?: { rmLevelName?: Text }[] | null
  campaignBranchCodes?: { branchCode?: Text }[] | null
  campaignItemAllocations?: CampaignItemAllocation[] | null
  campaignAttachments?: CampaignAttachment[] | null
}

export type CampaignItemAllocation = { itemName?: Text; unitName?: Text; entrustValue?: number | null }
export type CampaignAttachment = { fileId: string | number; fileName: string }

export type CampaignPage<Row> = { content?: Row[] | null; totalPages?: number }

/** Asks for the targets by branch (2) or by RM (3). */
export type AllocationQuery = Permission & { campaignId: string; type: 2 | 3 }

export type CampaignItemHeader = { itemName?: Text; unitName?: Text }

/** What one branch or RM is to reach. */
export type CampaignAllocationRow = {
  branchCode?: Text
  branchName?: Text
  parentBranchName?: Text
  region?: Text
  rmCode?: Text
  rmName?: Text
  /** One for each indicator, in the order of the headers. */
  value?: (number | null)[] | null
}

export type CampaignCustomerQuery = Permission & {
  page: number
  size: number
  campaignId: string
  customerCode: string
  customerType: null
  taxCode: string
  approachingResult: string
  branchCodes: string[]
  rmCodes: string[]
}

/** A customer or lead assigned to a campaign. */
export type CampaignCustomerRow = {
  /** Of the assignment. */
  id: string | number
  taxCode?: Text
  customerCode?: Text
  leadCode?: Text
  customerName?: Text
  segment?: Text
  businessRegistrationNumber?: Text
  approachingTime?: Day
  approachingResult?: Text
  note?: Text
  rmCode?: Text
  rmName?: Text
  rmBranchName?: Text
}

export type ApproachResultQuery = Permission & {
  page: number
  size: number
  campaignId: string
  branchCodes: string[]
  rmCodes: string[]
  percent: null
  /** Rows by RM, else by branch. */
  isRm: boolean
  regions: string[]
}

/** How many of the assigned customers a branch or an RM has approached. */
export type ApproachResultRow = {
  branchCode?: Text
  branchName?: Text
  rmCode?: Text
  rmName?: Text
  region?: Text
  countCustomerNotCode?: number | null
  countCustomerHadCode?: number | null
  totalCustomerAssigned?: number | null
  countCustomerNotApproached?: number | null
  countCustomerApproached?: number | null
  percentApproaching?: number | string | null
}

export type ApproachResultUpdate = {
  campaignId: string
  note?: Text
  approachingResult: string
  id: string
  type: 'CALL'
  rmCode: ''
  rmBranchCode: ''
}
