import type { LeadSearchRequest } from './leadTypes'

/** Asks for all leads that the user may see, but for what `criteria` say. */
export function leadCriteria(criteria: Partial<LeadSearchRequest> & { rsId: string }): LeadSearchRequest {
  return {
    leadCode: null,
    fullName: '',
    customerType: '1',
    businessRegistrationNumber: '',
    taxCode: '',
    phone: '',
    email: '',
    branchCode: '',
    rmCode: '',
    filters: null,
    sourceLead: '',
    status: '',
    industry: '',
    scope: 'VIEW',
    ...criteria,
  }
}
