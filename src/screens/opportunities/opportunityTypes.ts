import type { Permission } from '#/api/loginTypes'
import { asList, asRecord, asSent, asText, maybe, maybeNumber, maybeText } from '#/api/readers'

/** What the list is asked with. */
export type SalesOpportunitySearchBody = Permission & {
  pageNumber: number
  pageSize: number
  customerCode: string
  customerName: string
  /** Of the opportunity. */
  code: string
  status: string
  businessRegistration: string
  source: string | null
  view: string | null
  /** The child product; its parent goes as `productCodeLvl2`. */
  productCode: string
  productCodeLvl2: string
  /** The block. */
  customerTypeMerge: string
  opportunityQuestionsStatus: string
}

/** What the list and the detail both tell. */
const opportunity = {
  code: asSent,
  /** Empty while the customer is only a lead. */
  customerCode: maybeText,
  leadCode: maybeText,
  customerName: maybeText,
  customerType: maybeText,
  address: maybeText,
  branchCode: maybeText,
  productName: maybeText,
  source: maybeText,
  createdBy: maybeText,
  // Codes and login name of the RM who handles it.
  memberCode: maybeText,
  memberHrsCode: maybeText,
  memberName: maybeText,
  // Keys and states of the lending questionnaire.
  zoriCode: maybeText,
  saleOppId: maybeText,
  filterStatus: maybeText,
  statusQuestion: maybeNumber,
}

export type Opportunity = Pick<SalesOpportunityRow, keyof typeof opportunity>

/** One opportunity of the list. */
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

/** A customer or a lead, as the bank knows it. */
export const asCustomerInfo = asRecord({
  /** "KHTN" for a lead. */
  customerType: maybeText,
  customerCode: maybeText,
  leadCode: maybeText,
  name: maybeText,
  businessRegistrationNumber: maybeText,
  address: maybeText,
  employeesNo: maybeText,
  typeOfBusiness: maybeText,
  segment: maybeText,
  /** That opened the customer's code. */
  branch: maybeText,
  rm: maybeText,
  phone: maybeText,
  email: maybeText,
})

export type SalesOpportunityCheckResult = ReturnType<typeof asCustomerInfo>

/** One opportunity whole. */
export const asOpportunityDetail = asRecord({
  ...opportunity,
  status: maybeText,
  productCode: maybeText,
  /** As a text it may have more digits than a number holds. */
  amount: asSent,
  currency: maybeText,
  branchName: maybeText,
  memberFullName: maybeText,
  /** Who has referred the customer. */
  guideHrsCode: maybeText,
  guideUsername: maybeText,
  contractCode: maybeText,
  campaignId: maybeText,
  description: maybeText,
  note: maybeText,
  interestExpected: asSent,
  createdDate: asSent,
  updatedBy: maybeText,
  updatedDate: asSent,
  businessRegistrationNumber: maybeText,
  customerInfo: maybe(asCustomerInfo),
})

export type SalesOpportunityDetail = ReturnType<typeof asOpportunityDetail>

/** Asks for a customer or a lead by its registration number, customer code or lead code. */
export type SalesOpportunityCheckBody = { block: string; code: string; type: 'DKKD' | 'KHHH' | 'KHTN' }

export type SalesOpportunityUpdateBody = Permission & {
  branchOpp: string
  memberHrsCode: string
  productCode: string
  /** Without separators. */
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

/** A product of the product tree. */
export const asProduct = asRecord({
  idProductTree: asText,
  description: asText,
  /** The statuses that an opportunity for it can have; only child products have some. */
  statusList: asList(asRecord({ status: asText, description: asText })),
})

export type OpportunityProduct = ReturnType<typeof asProduct>

/** A product that the RMs of a level may offer. */
export const asProductRule = asRecord({ productCode: asText, productName: asText })
