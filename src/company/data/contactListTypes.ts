import { asRecord, asSent, asText, maybeNumber, maybeText, orEmpty } from '#/api/readers'
import type { LoadState } from '#/components/tabs/SubTabPanel'

/** 0 for businesses without a customer code at the bank, 1 for its customers. */
export type TypeCustomer = 0 | 1

export type ContactSearchRequest = {
  taxCode: string
  customerName: string
  phone: string
  /** Identity paper of the legal representative. */
  certificateId: string
}

export const asContactCustomerRow = asRecord({
  id: asText,
  taxCode: asText,
  customerCode: asText,
  customerName: asText,
  industry: asText,
  status: asText,
  lastestActivityDate: asSent,
  /** Anything but nothing tells that the business has been approached. */
  lastestResult: Boolean,
  /** 0 is no business, only a gap in the list. */
  type: maybeNumber,
  rm: asText,
  rmCount: asText,
  branch: asText,
})
export type ContactCustomerRow = ReturnType<typeof asContactCustomerRow>

export const asInfoContact = asRecord({
  cstRepNm: asText,
  position: asText,
  certificateId: asText,
  mobile: asText,
  email: asText,
  dateOfBirth: asText,
  gender: asText,
})
export type InfoContactDTO = ReturnType<typeof asInfoContact>

/** A business without a customer code; amounts in đồng. */
export const asBasicInfor = orEmpty(
  asRecord({
    /** Where the business stands with the tax office. */
    status: maybeText,
    corpNm: maybeText,
    taxCode: maybeText,
    esbtDt: maybeText,
    typeOfEnterprise: maybeText,
    industry: maybeText,
    address: maybeText,
    nbrOfEmp: maybeNumber,
    vnCapAmt: maybeNumber,
    frgCapAmt: maybeNumber,
    totalInvestCapAmt: maybeNumber,
    rmCode: maybeText,
    rmName: maybeText,
    branchName: maybeText,
    korvelIndustry: maybeText,
    mobile: maybeText,
    email: maybeText,
    website: maybeText,
  }),
)
export type BasicInforDTO = ReturnType<typeof asBasicInfor>

export const asShareholder = asRecord({
  tenTvCd: asText,
  /** Identity paper of a person, registration of a business. */
  soChungThuc: asText,
  diaChi: asText,
  /** Birth of a person, founding of a business. */
  ngaysinhThanhlap: asSent,
  tyLePhantram: asText,
  /** In đồng. */
  vonGop: maybeNumber,
})
export type ShareholderDTO = ReturnType<typeof asShareholder>

/** What a business is opened with, each "" when the list didn't know it, and its contact persons. */
export type EntryProps = {
  taxCode: string
  id: string
  customerCode: string
  contacts: LoadState & { data?: InfoContactDTO[] }
}
