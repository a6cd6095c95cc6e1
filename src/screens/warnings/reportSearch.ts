import type { Permission } from '#/api/loginTypes'
import type { WarningCriteria } from './warningSliceV2'

/** What both reports on management warnings are asked with: always for their first page. */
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
