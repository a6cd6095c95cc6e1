/*
 * Translates between server records and the form's flat text fields. `customerToFormValues` fills
 * the customer part, and `opportunityToFormValues` builds on it to fill the form for editing.
 * `formToRequestBody` goes the other way when the form is saved.
 */
import { convertString } from '#/utils/empty'
import type { OpportunityValues } from './opportunityFormSlices'
import type {
  SalesOpportunityCheckResult,
  SalesOpportunityDetail,
  SalesOpportunityUpdateBody,
} from './opportunityTypes'

export function customerToFormValues(customer: SalesOpportunityCheckResult) {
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

export function opportunityToFormValues(record: SalesOpportunityDetail) {
  // These three fields also exist in `customerInfo`. They are spread after it below, so the
  // opportunity's own values win, even when they are null. A missing `customerInfo` adds no fields
  // and doesn't fail.
  const { customerInfo, customerType, customerCode, businessRegistrationNumber } = record
  return {
    ...customerToFormValues({ ...customerInfo, customerType, customerCode, businessRegistrationNumber }),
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

/** Builds the fields that are sent both for a new opportunity and for a changed one. */
export function formToRequestBody(form: OpportunityValues, rsId: string): SalesOpportunityUpdateBody {
  // An amount typed as "1500." is sent as "1500", since one trailing decimal point is cut off.
  // Spaces around the description and the note are dropped too.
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
