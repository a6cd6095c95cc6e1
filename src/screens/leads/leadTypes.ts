import type { LeadCorpContact } from '#/screens/customer360/furtherMiningTypes'

type Text = string | null
type Amount = number | string | null

/** What leads are searched by; an empty criterion lets every lead through. */
export type LeadSearchRequest = {
  leadCode: string | null
  fullName: string
  customerType: '1'
  businessRegistrationNumber: string
  taxCode: string
  phone: string
  email: string
  branchCode: string
  rmCode: string
  industry: string
  filters: null
  sourceLead: string
  status: string
  segment?: string
  rsId: string
  scope: 'VIEW'
}

/** What is kept of a lead's area: the codes and names of ward, district and city. */
export type LeadArea = {
  wardCode?: Text
  districtCode?: Text
  townCityCode?: Text
  wardNm?: Text
  districtNm?: Text
  townCityNm?: Text
}

/** A company that may become a customer. */
export type LeadDTO = LeadArea & {
  id?: string | number | null
  leadCode?: string | number | null
  fullName?: Text
  customerType?: Text
  customerTypeName?: Text
  businessRegistrationNumber?: Text
  taxCode?: Text
  /** The day the company was registered, "DD/MM/YYYY". */
  dateOfBirth?: Text
  nationCode?: Text
  address?: Text
  phone?: Text
  email?: Text
  website?: Text
  sourceLead?: Text
  industry?: Text
  industryOther?: Text
  numberOfEmployees?: Amount
  typeOfBusiness?: Text
  branchCode?: Text
  createdDate?: Text
  status?: Text
  /** Code and name. */
  rmCode?: Text
  result?: Text
  totalInvestCapAmt?: Amount
  frgCapAmt?: Amount
  vnCapAmt?: Amount
  isFix?: boolean | null

  // The detail adds:
  leadCorpContacts?: LeadCorpContact[] | null
  leadBusinessInfoDTOS?: LeadBusinessInfoDTO[] | null
  customerInfo?: { registrationNumber?: Text } | null

  // The list adds:
  branchName?: Text
  segment?: Text
  /** What the screening says. */
  filters?: Text
  /** Days left to the branch, and to the RM; 0 means none. */
  sla?: number | null
  slaRm?: number | null
  /** How often the RM's time was extended. */
  retryExtendTime?: number | null
}

/** A company's result of one year, in millions of đồng. */
export type LeadBusinessInfoDTO = {
  id?: string | number | null
  year?: string | number | null
  revenues?: Amount
  profitBeforeTax?: Amount
  action?: 'CREATE' | 'UPDATE' | 'DELETE'
  leadCode?: string | number | null
}

/** A lead as its form holds it and as it is sent. */
export type LeadRecord = Omit<LeadDTO, 'leadCorpContacts' | 'leadBusinessInfoDTOS'> & {
  industryCode?: string
  /** The names of the area as the form shows them. */
  areaAddress?: string
  vnCapAmtV2?: string
  frgCapAmtV2?: string
  totalInvestCapAmtV2?: string
  rsId?: string
  scope?: 'VIEW'
}

/** What an update changes beside the record itself. */
export type LeadDetailChanges = {
  businessInfoDTOS: LeadBusinessInfoDTO[]
  leadCorpContacts: (Partial<Omit<LeadCorpContact, 'leadCode'>> & Pick<LeadDTO, 'leadCode'>)[]
  leadCode: number
  debtCIC: Amount
  numberYearOperation: null
  amountLoanAndBonds: string
  authorizedCapital: null
  suggestProduct: null
  cicCheckTime: null
  numberTCTDLoan: string
  rsId: string
  scope: 'VIEW'
}

/** An industry: the lists name it by `key` and `value`, the lead's form by `id` and `loanPurpose`. */
export type IndustryDTO = { id: string | number; loanPurpose: string; key: string; value: string }
