import type { LeadSearchRequest } from './leadTypes'

/** Returns the criteria of a lead search. By default, the search finds all leads that the user may see. */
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
