import {
  asList,
  asRecord,
  asSent,
  asText,
  maybe,
  maybeFlag,
  maybeNumber,
  maybeText,
  type Reader,
} from '#/api/readers'
import { asLeadCorpContact, type LeadCorpContact } from '#/company/data/furtherMiningTypes'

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

/** A number, until the form has a typed text in its place. */
const asFigure: Reader<Amount | undefined> = maybeNumber

/** A company's result of one year, in millions of đồng. */
const asBusinessInfo = asRecord({ id: asSent, year: asSent, revenues: asFigure, profitBeforeTax: asFigure })

export type LeadBusinessInfoDTO = ReturnType<typeof asBusinessInfo> &
  Pick<LeadDTO, 'leadCode'> & { action?: 'CREATE' | 'UPDATE' | 'DELETE' }

/** What is kept of a lead's area: the codes and names of ward, district and city. */
const area = {
  wardCode: asSent,
  districtCode: asSent,
  townCityCode: asSent,
  wardNm: maybeText,
  districtNm: maybeText,
  townCityNm: maybeText,
}

export type LeadArea = Pick<LeadDTO, keyof typeof area>

/** A company that may become a customer. */
export const asLead = asRecord({
  ...area,
  id: asSent,
  leadCode: asSent,
  fullName: maybeText,
  customerType: maybeText,
  customerTypeName: maybeText,
  businessRegistrationNumber: maybeText,
  taxCode: maybeText,
  /** The day the company was registered, "DD/MM/YYYY". */
  dateOfBirth: maybeText,
  nationCode: asSent,
  address: maybeText,
  phone: maybeText,
  email: maybeText,
  website: maybeText,
  sourceLead: maybeText,
  industry: maybeText,
  industryOther: maybeText,
  numberOfEmployees: asSent,
  typeOfBusiness: asSent,
  branchCode: maybeText,
  createdDate: maybeText,
  status: maybeText,
  /** Code and name. */
  rmCode: maybeText,
  result: maybeText,
  totalInvestCapAmt: maybeNumber,
  frgCapAmt: maybeNumber,
  vnCapAmt: maybeNumber,
  isFix: maybeFlag,

  // The detail adds:
  leadCorpContacts: maybe(asList(asLeadCorpContact)),
  leadBusinessInfoDTOS: maybe(asList(asBusinessInfo)),
  customerInfo: maybe(asRecord({ registrationNumber: maybeText })),

  // The list adds:
  branchName: maybeText,
  segment: maybeText,
  /** What the screening says. */
  filters: maybeText,
  /** Days left to the branch, and to the RM; 0 means none. */
  sla: maybeNumber,
  slaRm: maybeNumber,
  /** How often the RM's time was extended. */
  retryExtendTime: maybeNumber,
})

export type LeadDTO = ReturnType<typeof asLead>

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
export const asIndustry = asRecord({ id: asText, loanPurpose: asText, key: asText, value: asText })

export type IndustryDTO = ReturnType<typeof asIndustry>
