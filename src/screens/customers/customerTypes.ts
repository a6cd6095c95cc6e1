/** What the customer list and its count are asked with; a criterion that is unset is left out. */
export type CustomerSearchBody = {
  pageNumber: number
  pageSize: number
  customerCode: string
  customerName: string
  taxCode: string
  phone: string
  businessRegistrationNumber: string
  customerType: string
  rmCodeManager: string
  branchCode: string
  branches: string[]
  status: string
  sope: 'VIEW'
  rsId: string
  rmCode: string
  industry: string
  hrsCode: string
  customerTypeSale: 1
  segment: string
  customerObjects: string[]
}

/** One customer of the list; any member may be missing. */
export type CustomerListItemDTO = {
  customerCode?: string | null
  customerName?: string | null
  phoneT24?: string | null
  status?: string | null
  segment?: string | null
  classification?: string | null
  manageRM?: string | null
  branchName?: string | null
  branchCode?: string | null
  businessRegistrationNumber?: string | null
  taxCode?: string | null
}

/** An industry: its code and its name. */
export type IndustryDTO = { key: string; value: string }
