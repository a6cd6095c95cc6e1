/*
 * Loads a customer and its segment and lays them out as card lines. The customer comes first, and
 * its presence enables the segment request, so the segment line fills in later than the rest. The
 * line builder is separate from the card that loads by code, so a screen that already holds a
 * customer can use it without loading that customer again.
 */
import { toAppError } from '#/api/createAppError'
import { useLoad } from '#/api/useLoad'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { withCode } from '#/utils/withCode'
import { RecordCard, type RecordLine } from './RecordCard'
import { saleOpportunityApi } from './saleOpportunityApi'
import type { OpportunityCustomer } from './saleTypes'

/** Loads the customer with this code. Returns null if the bank has no such customer. */
export async function findCustomer(customerCode: string) {
  try {
    return await saleOpportunityApi.customerDetail(customerCode)
  } catch (error) {
    // Only "not found" becomes null. Other errors are thrown again, so that a failed request isn't
    // mistaken for a customer who doesn't exist.
    if (toAppError(error).code === AppConstants.API_STATUS_CODE.NOT_FOUND) return null
    throw error
  }
}

/** Card with the customer of an opportunity or sale. */
export function OpportunityCustomerCard({ customerCode }: { customerCode: string }) {
  // For an unknown customer, data is null and not an error, so the card gets its labels without
  // customer values.
  const { data, ...load } = useLoad({
    key: ['opportunityCustomer', customerCode],
    load: () => findCustomer(customerCode),
  })
  const lines = useCustomerLines(data, customerCode)
  return <RecordCard {...load} lines={lines} title="customer_general_info" />
}

/** Loads a customer's segment. Sends no request until the customer has been found. */
export function useSegment(customer: OpportunityCustomer | null | undefined, customerCode: string) {
  const { data } = useLoad({
    key: ['segment', customerCode],
    load: () => saleOpportunityApi.fetchCustomerSegment(customerCode),
    enabled: !!customer,
  })
  return data
}

/** Returns the customer's data as labelled lines for a `RecordCard`. */
export function useCustomerLines(
  customer: OpportunityCustomer | null | undefined,
  customerCode: string,
): RecordLine[] {
  // The empty object lets the destructuring work while the customer is null or undefined. Both
  // parts are then undefined, and the lines below read them with optional chaining.
  const { customerInfo, systemInfo } = customer ?? {}
  // Called even without a customer, because hooks must run in the same order on every render.
  const segment = useSegment(customer, customerCode)
  // RecordCard uses the first label of each line as its React key, so the first labels must differ
  // from each other.
  return [
    ['customer_fullname', customerInfo?.fullName, 'dktldn_number', customerInfo?.registrationDate],
    ['national', customerInfo?.nationality, 'business_phone_number', customerInfo?.mobileNumber],
    [
      'dkkd_number',
      customerInfo?.registrationNumber,
      'worker_number',
      convertString(customerInfo?.employeesNo),
    ],
    ['customer_code', systemInfo?.code, 'customer_type', systemInfo?.accountType],
    ['business_profession', customerInfo?.industryDes, 'type_of_business', systemInfo?.sectorName],
    ['open_branch', branchOf(customer), 'business_segment', segment],
    ['address', customerInfo?.address],
  ]
}

export const branchOf = (customer: OpportunityCustomer | null | undefined) =>
  withCode(customer?.systemInfo?.branchCode, customer?.systemInfo?.branchName, '')
