import type { Permission } from '#/api/loginTypes'
import type { WarningCriteria } from './warningSliceV2'

/**
 * Returns the request fields that the SLA report and the report on revenue commitments share. Both reports
 * request only the first page of results.
 */
export function reportSearch(criteria: WarningCriteria, permission: Permission) {
  return {
    page: 0,
    size: 10,
    ...permission,
    typeWarning: criteria.typeWarning,
    branchCodecap2: criteria.BranchCode.join(','),
    rmCode: criteria.RmCode.join(','),
    lobNm: 'SME',
    noti: 'ALL',
  } as const
}
