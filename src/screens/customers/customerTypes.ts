/*
 * Describes the request of the customer list and builds the readers for its rows and for
 * industries. The row types are derived from the readers, so a field added to a reader appears in
 * its type too.
 */
import { asRecord, asText } from '#/api/readers'

/** Request body for loading customers and for counting them. */
export type CustomerSearchBody = {
  /**
   * Counted from 0.
   */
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
  /**
   * ListCustomer sends a single element here, the same text as in `branchCode`.
   */
  branches: string[]
  status: string
  sope: 'VIEW'
  rsId: string
  rmCode: string
  industry: string
  hrsCode: string
  customerTypeSale: 1
  segment: string
  /**
   * Empty when the list isn't limited to certain customer objects.
   */
  customerObjects: string[]
}

export const asCustomerListItem = asRecord({
  customerCode: asText,
  customerName: asText,
  phoneT24: asText,
  status: asText,
  segment: asText,
  classification: asText,
  manageRM: asText,
  branchName: asText,
  branchCode: asText,
  businessRegistrationNumber: asText,
  taxCode: asText,
})
export type CustomerListItemDTO = ReturnType<typeof asCustomerListItem>

/** An industry. `key` is its code, `value` is its name. */
export const asIndustry = asRecord({ key: asText, value: asText })
export type IndustryDTO = ReturnType<typeof asIndustry>
