import type { LoadState } from '#/components/SubTabPanel'
import type { CustomerDetailDTO } from '#/screens/customer360/customerDetailTypes'

type Text = string | null
type Amount = number | string | null

/** 0 for businesses without a customer code at the bank, 1 for its customers. */
export type TypeCustomer = 0 | 1

export type ContactSearchRequest = {
  taxCode: string
  customerName: string
  phone: string
  /** Identity paper of the legal representative. */
  certificateId: string
}

export type ContactCustomerRow = {
  id: number | string
  taxCode?: Text
  customerCode?: Text
  customerName?: Text
  industry?: Text
  status?: Text
  lastestActivityDate?: Text
  /** Anything but nothing tells that the business has been approached. */
  lastestResult?: unknown
  /** 0 is no business, only a gap in the list. */
  type?: number | null
  rm?: Text
  rmCount?: number | null
  branch?: Text
}

export type InfoContactDTO = {
  cstRepNm?: Text
  position?: Text
  certificateId?: Text
  mobile?: Text
  email?: Text
  dateOfBirth?: Text
  gender?: Text
}

/** A business without a customer code; amounts in đồng. */
export type BasicInforDTO = {
  /** Where the business stands with the tax office. */
  status?: Text
  corpNm?: Text
  taxCode?: Text
  esbtDt?: Text
  typeOfEnterprise?: Text
  industry?: Text
  address?: Text
  nbrOfEmp?: Amount
  vnCapAmt?: Amount
  frgCapAmt?: Amount
  totalInvestCapAmt?: Amount
  rmCode?: Text
  rmName?: Text
  branchName?: Text
  korvelIndustry?: Text
  mobile?: Text
  email?: Text
  website?: Text
}

export type BasicInforKHHHDTO = CustomerDetailDTO & {
  /** Whether the user looks after this customer. */
  isManager?: boolean | null
}

export type ShareholderDTO = {
  tenTvCd?: Text
  /** Identity paper of a person, registration of a business. */
  soChungThuc?: Text
  diaChi?: Text
  /** Birth of a person, founding of a business. */
  ngaysinhThanhlap?: Text
  tyLePhantram?: Text | number
  /** In đồng. */
  vonGop?: Text | number
}

/** What a business is opened with, each "" when the list didn't know it, and its contact persons. */
export type EntryProps = {
  taxCode: string
  id: string
  customerCode: string
  contacts: LoadState & { data?: InfoContactDTO[] | null }
}
