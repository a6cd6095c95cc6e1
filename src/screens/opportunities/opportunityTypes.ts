import type { Permission } from '#/session/usePermission'

type Text = string | null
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
  source: Text
  view: Text
  /** The child product; its parent goes as `productCodeLvl2`. */
  productCode: string
  productCodeLvl2: string
  /** The block. */
  customerTypeMerge: string
  opportunityQuestionsStatus: string
}

/** Who has to do with an opportunity: its creator and the RM who handles it. */
export type OpportunityPeople = {
  createdBy?: Text
  /** Codes and login name of the handler. */
  memberCode?: Text
  memberHrsCode?: Text
  memberName?: Text
}

/** What the list and the detail both tell. */
export type Opportunity = OpportunityPeople & {
  code: string
  /** Empty while the customer is only a lead. */
  customerCode?: Text
  leadCode?: Text
  customerName?: Text
  customerType?: Text
  address?: Text
  branchCode?: Text
  productName?: Text
  source?: Text
  // Keys and states of the lending questionnaire.
  zoriCode?: Text
  saleOppId?: Text
  filterStatus?: Text
  statusQuestion?: number | null
}

/** One opportunity of the list. */
export type SalesOpportunityRow = Opportunity & {
  registrationNumber?: Text
  taxCode?: Text
  segment?: Text
  statusSale?: Text
  opportunityQuestionsStatus?: Text
  campaignName?: Text
}

/** A customer or a lead, as the bank knows it. */
export type SalesOpportunityCheckResult = {
  /** "KHTN" for a lead. */
  customerType?: Text
  customerCode?: Text
  leadCode?: Text
  name?: Text
  businessRegistrationNumber?: Text
  address?: Text
  employeesNo?: number | Text
  typeOfBusiness?: Text
  segment?: Text
  /** That opened the customer's code. */
  branch?: Text
  rm?: Text
}

/** One opportunity whole. */
export type SalesOpportunityDetail = Opportunity & {
  status?: Text
  productCode?: number | Text
  amount?: number | Text
  currency?: Text
  branchName?: Text
  memberFullName?: Text
  /** Who has referred the customer. */
  guideHrsCode?: Text
  guideUsername?: Text
  contractCode?: Text
  campaignId?: Text
  description?: Text
  note?: Text
  interestExpected?: number | Text
  createdDate?: Text
  updatedBy?: Text
  updatedDate?: Text
  businessRegistrationNumber?: Text
  customerInfo?: (SalesOpportunityCheckResult & { phone?: Text; email?: Text }) | null
}

/** Asks for a customer or a lead by its registration number, customer code or lead code. */
export type SalesOpportunityCheckBody = { block: string; code: string; type: 'DKKD' | 'KHHH' | 'KHTN' }

export type SalesOpportunityUpdateBody = Permission & {
  branchOpp: string
  memberHrsCode: string
  productCode: string
  /** Nothing but digits. */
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
export type OpportunityProduct = {
  idProductTree: number
  description: string
  /** The statuses that an opportunity for it can have; only child products have some. */
  statusList?: { status: string; description: string }[] | null
}

/** A product that the RMs of a level may offer. */
export type ProductRule = { productCode: string; productName: string }
