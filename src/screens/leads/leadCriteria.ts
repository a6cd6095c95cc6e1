import type { LeadSearchRequest } from './leadTypes'

/** Returns a search request for leads. By default, it finds all leads that the user may see. */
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
