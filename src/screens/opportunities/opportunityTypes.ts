import type { Permission } from '#/api/loginTypes'
import { asList, asRecord, asText, asTextOrNumber, maybe, maybeNumber, maybeText } from '#/api/readers'

/** Request body for searching opportunities. */
export type SalesOpportunitySearchBody = Permission & {
  pageNumber: number
  pageSize: number
  customerCode: string
  customerName: string
  /** Code of the opportunity. */
  code: string
  status: string
  businessRegistration: string
  source: string | null
  view: string | null
  /** Code of the child product. `productCodeLvl2` is its parent. */
  productCode: string
  productCodeLvl2: string
  /** The customer's division, such as "SME". */
  customerTypeMerge: string
  opportunityQuestionsStatus: string
}

/** Fields that both the list rows and the details of an opportunity contain. */
const opportunity = {
  code: asTextOrNumber,
  /** Empty if the customer is still a lead. */
  customerCode: maybeText,
  leadCode: maybeText,
  customerName: maybeText,
  customerType: maybeText,
  address: maybeText,
  branchCode: maybeText,
  productName: maybeText,
  source: maybeText,
  createdBy: maybeText,
  // The RM who handles the opportunity. `memberName` is the RM's login name.
  memberCode: maybeText,
  memberHrsCode: maybeText,
  memberName: maybeText,
  // Codes and statuses for the lending questionnaire.
  zoriCode: maybeText,
  saleOppId: maybeText,
  filterStatus: maybeText,
  statusQuestion: maybeNumber,
}

export type Opportunity = Pick<SalesOpportunityRow, keyof typeof opportunity>

/** A row of the opportunity list. */
export const asOpportunityRow = asRecord({
  ...opportunity,
  registrationNumber: maybeText,
  taxCode: maybeText,
  segment: maybeText,
  statusSale: maybeText,
  opportunityQuestionsStatus: maybeText,
  campaignName: maybeText,
})

export type SalesOpportunityRow = ReturnType<typeof asOpportunityRow>

/** Data of a customer or a lead. */
export const asCustomerInfo = asRecord({
  /** "KHTN" is a lead. */
  customerType: maybeText,
  customerCode: maybeText,
  leadCode: maybeText,
  name: maybeText,
  businessRegistrationNumber: maybeText,
  address: maybeText,
  employeesNo: maybeText,
  typeOfBusiness: maybeText,
  segment: maybeText,
  /** Branch that created the customer code. */
  branch: maybeText,
  rm: maybeText,
  phone: maybeText,
  email: maybeText,
})

export type SalesOpportunityCheckResult = ReturnType<typeof asCustomerInfo>

/** An opportunity with all its details. */
export const asOpportunityDetail = asRecord({
  ...opportunity,
  status: maybeText,
  productCode: maybeText,
  /** An amount sent as a string stays a string, because a large number would lose digits. */
  amount: asTextOrNumber,
  currency: maybeText,
  branchName: maybeText,
  memberFullName: maybeText,
  /** Employee number of the person who referred the customer. */
  guideHrsCode: maybeText,
  guideUsername: maybeText,
  contractCode: maybeText,
  campaignId: maybeText,
  description: maybeText,
  note: maybeText,
  interestExpected: asTextOrNumber,
  createdDate: asTextOrNumber,
  updatedBy: maybeText,
  updatedDate: asTextOrNumber,
  businessRegistrationNumber: maybeText,
  customerInfo: maybe(asCustomerInfo),
})

export type SalesOpportunityDetail = ReturnType<typeof asOpportunityDetail>

/**
 * `type` tells what `code` is: a business registration number (DKKD), customer code (KHHH) or lead code
 * (KHTN).
 */
export type SalesOpportunityCheckBody = { block: string; code: string; type: 'DKKD' | 'KHHH' | 'KHTN' }

export type SalesOpportunityUpdateBody = Permission & {
  branchOpp: string
  memberHrsCode: string
  productCode: string
  /** Amount without thousands separators. */
  amount: string
  currency: string
  source: string
  status: string
  businessRegistrationNumber: string
  customerName: string
  address: string
  description: string
  note: string
}

export type SalesOpportunityCreateBody = SalesOpportunityUpdateBody & {
  customerCode: string
  leadCode: string
  customerType: string
  blockCode: string
  guideHrsCode: string
  createdBy: string
  channel: 'CRM'
}

export const asProduct = asRecord({
  idProductTree: asText,
  description: asText,
  /** Statuses by which users can filter this product's opportunities. Empty for parent products. */
  statusList: asList(asRecord({ status: asText, description: asText })),
})

export type OpportunityProduct = ReturnType<typeof asProduct>

/** A product that RMs of a certain level may offer. */
export const asProductRule = asRecord({ productCode: asText, productName: asText })
