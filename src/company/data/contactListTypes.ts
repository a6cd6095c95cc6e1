import { asRecord, asText, asTextOrNumber, maybeNumber, maybeText, orEmpty } from '#/api/readers'
import type { LoadState } from '#/components/tabs/SubTabPanel'

/** 0 for businesses that are not customers of the bank yet, 1 for customers. */
export type TypeCustomer = 0 | 1

export type ContactSearchRequest = {
  taxCode: string
  customerName: string
  phone: string
  /** Number of the legal representative's identity document. */
  certificateId: string
}

export const asContactCustomerRow = asRecord({
  id: asText,
  taxCode: asText,
  customerCode: asText,
  customerName: asText,
  industry: asText,
  status: asText,
  lastestActivityDate: asTextOrNumber,
  /** True if the business has already been contacted. */
  lastestResult: Boolean,
  /** A row of type 0 is shown as an empty gap. */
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

/** A business that is not a customer yet. Amounts are in đồng. */
export const asBasicInfor = orEmpty(
  asRecord({
    /** The company's status at the tax office. */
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
  /** Number of a person's identity document, or of a company's registration. */
  soChungThuc: asText,
  diaChi: asText,
  /** A person's date of birth, or the date on which a company was founded. */
  ngaysinhThanhlap: asTextOrNumber,
  tyLePhantram: asText,
  /** Contributed capital in đồng. */
  vonGop: maybeNumber,
})
export type ShareholderDTO = ReturnType<typeof asShareholder>

/** The business to show. `taxCode`, `id` and `customerCode` are "" if unknown. */
export type EntryProps = {
  taxCode: string
  id: string
  customerCode: string
  contacts: LoadState & { data?: InfoContactDTO[] }
}
