import type { RootState } from '#/store/store'

/** What both reports on management warnings are asked with: always for their first page. */
export function reportSearch({ warningSliceV2: criteria }: RootState, rsId: string) {
  return {
    page: 0,
    size: 10,
    rsId,
    scope: 'VIEW',
    typeWarning: criteria.typeWarning,
    branchCodecap2: criteria.BranchCode.join(','),
    rmCode: criteria.RmCode.join(','),
    lobNm: 'SME',
    noti: 'ALL',
  } as const
}
