import { usePermission } from '#/session/usePermission'
import { useAppSelector } from '#/store/hooks'
import { type Criteria, sentCriteria } from './criteria'
import type { OpportunitySearchBody, SaleOnboardingSearchBody, TargetSearchBody } from './saleTypes'

/** The part that all searches share: whose records the user may see. */
export function useSearchScope(permissionName: string) {
  const permission = usePermission(permissionName)
  const { lstAssignTo, lstBranches, lstRuleView } = useAppSelector(state => state.saleOpportunityState)
  return {
    rms: lstAssignTo,
    lstBranches,
    listRuleView: lstRuleView,
    allRm: true,
    allBranch: true,
    ...permission,
  } as const
}

export type SearchScope = ReturnType<typeof useSearchScope>

export function opportunityBody({ rms, ...scope }: SearchScope, held: Criteria): OpportunitySearchBody {
  const { code, ...criteria } = sentCriteria(held)
  return {
    ...scope,
    ...criteria,
    opportunityCode: code,
    divisionCode: held.blockValue || undefined,
    listAssignTo: rms,
    fullName: '',
    mobileNumber: '',
    identifiedNumber: '',
  }
}

export function saleOnboardingBody({ rms, ...scope }: SearchScope, held: Criteria): SaleOnboardingSearchBody {
  const { code, status, ...criteria } = sentCriteria(held)
  return {
    ...scope,
    ...criteria,
    saleCode: code,
    saleStatus: status,
    division: held.blockValue,
    listSaleRMCode: rms,
    customerName: '',
    saleBranchCode: '',
    targetCode: '',
  }
}

export function targetBody({ rms, ...scope }: SearchScope, held: Criteria): TargetSearchBody {
  const { code, status, ...criteria } = sentCriteria(held)
  return {
    ...scope,
    ...criteria,
    targetCode: code,
    targetStatus: status,
    division: held.blockValue,
    listTargetRMCode: rms,
    customerName: '',
    opportunityCode: '',
  }
}
