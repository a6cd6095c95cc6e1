import {
  asList,
  asRecord,
  asText,
  asTextOrNumber,
  maybe,
  maybeFlag,
  maybeNumber,
  maybeText,
  type Reader,
} from '#/api/readers'
import { asLeadCorpContact, type LeadCorpContact } from '#/company/data/furtherMiningTypes'

type Amount = number | string | null

/** Search request of the lead list. An empty criterion matches every lead. */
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

/** Returns a number. `Amount` also allows strings, because the form stores edited amounts as strings. */
const asAmount: Reader<Amount | undefined> = maybeNumber

/** A company's results of one year, in millions of VND. */
const asBusinessInfo = asRecord({
  id: asTextOrNumber,
  year: asTextOrNumber,
  revenues: asAmount,
  profitBeforeTax: asAmount,
})

export type LeadBusinessInfoDTO = ReturnType<typeof asBusinessInfo> &
  Pick<LeadDTO, 'leadCode'> & { action?: 'CREATE' | 'UPDATE' | 'DELETE' }

/** Codes and names of the ward, district and city where a lead is located. */
const area = {
  wardCode: asTextOrNumber,
  districtCode: asTextOrNumber,
  townCityCode: asTextOrNumber,
  wardNm: maybeText,
  districtNm: maybeText,
  townCityNm: maybeText,
}

export type LeadArea = Pick<LeadDTO, keyof typeof area>

/** A lead: a company that may become a customer. */
export const asLead = asRecord({
  ...area,
  id: asTextOrNumber,
  leadCode: asTextOrNumber,
  fullName: maybeText,
  customerType: maybeText,
  customerTypeName: maybeText,
  businessRegistrationNumber: maybeText,
  taxCode: maybeText,
  /** Day when the company was registered, as "DD/MM/YYYY". */
  dateOfBirth: maybeText,
  nationCode: asTextOrNumber,
  address: maybeText,
  phone: maybeText,
  email: maybeText,
  website: maybeText,
  sourceLead: maybeText,
  industry: maybeText,
  industryOther: maybeText,
  numberOfEmployees: asTextOrNumber,
  typeOfBusiness: asTextOrNumber,
  branchCode: maybeText,
  createdDate: maybeText,
  status: maybeText,
  /** Code and name of the RM, such as "RM00412 - Nguyễn Thu Hà". */
  rmCode: maybeText,
  result: maybeText,
  totalInvestCapAmt: maybeNumber,
  frgCapAmt: maybeNumber,
  vnCapAmt: maybeNumber,
  isFix: maybeFlag,

  // The server sends these fields only when a single lead is loaded, not in lists:
  leadCorpContacts: maybe(asList(asLeadCorpContact)),
  leadBusinessInfoDTOS: maybe(asList(asBusinessInfo)),
  customerInfo: maybe(asRecord({ registrationNumber: maybeText })),

  // The server sends the remaining fields only in the list of leads.
  branchName: maybeText,
  segment: maybeText,
  /** Result of the company's screening. "Thỏa mãn" means that the company has passed. */
  filters: maybeText,
  /** Days until the branch's deadline. 0 means that there is no deadline, not that it is today. */
  sla: maybeNumber,
  /** Days until the RM's deadline. 0 means that there is no deadline, not that it is today. */
  slaRm: maybeNumber,
  /** How many times the RM got more time to process the lead. */
  retryExtendTime: maybeNumber,
})

export type LeadDTO = ReturnType<typeof asLead>

/** A lead in the format that the lead form stores and sends to the server. */
export type LeadRecord = Omit<LeadDTO, 'leadCorpContacts' | 'leadBusinessInfoDTOS'> & {
  industryCode?: string
  /** Names of ward, district and city in one text, as shown in the form. */
  areaAddress?: string
  vnCapAmtV2?: string
  frgCapAmtV2?: string
  totalInvestCapAmtV2?: string
  rsId?: string
  scope?: 'VIEW'
}

/** Changes that are saved by a second request, after the request that saves the lead itself. */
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

/** An industry has two codes (`id`, `key`) and two names (`loanPurpose`, `value`). */
export const asIndustry = asRecord({ id: asText, loanPurpose: asText, key: asText, value: asText })

export type IndustryDTO = ReturnType<typeof asIndustry>
