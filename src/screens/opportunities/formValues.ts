import { convertString } from '#/utils/empty'
import type { OpportunityValues } from './opportunityFormSlices'
import type {
  SalesOpportunityCheckResult,
  SalesOpportunityDetail,
  SalesOpportunityUpdateBody,
} from './opportunityTypes'

/** What the form shows of a customer or a lead. */
export function formOfCustomer(customer: SalesOpportunityCheckResult) {
  return {
    LKH: convertString(customer.customerType),
    SDKKD: convertString(customer.businessRegistrationNumber),
    MaKHHH: convertString(customer.customerCode),
    MaKHTN: convertString(customer.leadCode),
    TENKH: convertString(customer.name),
    address: convertString(customer.address),
    SLD: convertString(customer.employeesNo),
    LHDN: convertString(customer.typeOfBusiness),
    PK: convertString(customer.segment),
    resBranchCode: convertString(customer.branch),
    resRMCode: convertString(customer.rm),
  }
}

/** A stored opportunity in the form. */
export function formOfOpportunity(record: SalesOpportunityDetail) {
  const { customerInfo, customerType, customerCode, businessRegistrationNumber } = record
  return {
    ...formOfCustomer({ ...customerInfo, customerType, customerCode, businessRegistrationNumber }),
    SP: convertString(record.productCode),
    status: convertString(record.status),
    BranchCode: convertString(record.branchCode),
    NXL: convertString(record.memberHrsCode),
    source: convertString(record.source),
    describe: convertString(record.description),
    LTT: convertString(record.currency),
    GT: convertString(record.amount).replaceAll(',', ''),
    NGT: convertString(record.guideHrsCode),
    notes: convertString(record.note),
  }
}

/** What is sent of the form, whether the opportunity is new or not. */
export function bodyOf(form: OpportunityValues, rsId: string): SalesOpportunityUpdateBody {
  return {
    branchOpp: form.BranchCode,
    memberHrsCode: form.NXL,
    productCode: form.SP,
    amount: form.GT.replace(/\.$/, ''),
    currency: form.LTT,
    source: form.source,
    status: form.status,
    businessRegistrationNumber: form.SDKKD,
    customerName: form.TENKH,
    address: form.address,
    description: form.describe.trim(),
    note: form.notes.trim(),
    rsId,
    scope: 'VIEW',
  }
}
