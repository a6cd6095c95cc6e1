/*
 * Builds the request bodies for the three searches from two sources: the user's permission scope,
 * read by a hook, and the criteria from the search panel. The builders are plain functions, so
 * they can run outside rendering once a component has the scope.
 */
import { usePermission } from '#/session/usePermission'
import { useAppSelector } from '#/store/hooks'
import { type Criteria, toServerCriteria } from './criteria'
import type { OpportunitySearchBody, SaleOnboardingSearchBody, TargetSearchBody } from './saleTypes'

/** Returns the branches and RMs whose records the user may search. */
export function useSearchScope(permissionName: string) {
  const permission = usePermission(permissionName)
  // These lists start empty in the store and are filled by `setRuleScope`. A scope read before
  // that names no RMs or branches.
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

/**
 * `rms` is taken out of the scope because each endpoint expects the list under a different name.
 */
export function opportunityBody(
  { rms, ...scope }: SearchScope,
  panelCriteria: Criteria,
): OpportunitySearchBody {
  const { code, ...criteria } = toServerCriteria(panelCriteria)
  // Later entries win over the spread ones. An empty `blockValue` becomes undefined here, while
  // the other two bodies send it as "".
  return {
    ...scope,
    ...criteria,
    opportunityCode: code,
    divisionCode: panelCriteria.blockValue || undefined,
    listAssignTo: rms,
    fullName: '',
    mobileNumber: '',
    identifiedNumber: '',
  }
}

export function saleOnboardingBody(
  { rms, ...scope }: SearchScope,
  panelCriteria: Criteria,
): SaleOnboardingSearchBody {
  // `status` is taken out too, so that it is sent only as `saleStatus`.
  const { code, status, ...criteria } = toServerCriteria(panelCriteria)
  return {
    ...scope,
    ...criteria,
    saleCode: code,
    saleStatus: status,
    division: panelCriteria.blockValue,
    listSaleRMCode: rms,
    customerName: '',
    saleBranchCode: '',
    targetCode: '',
  }
}

export function targetBody({ rms, ...scope }: SearchScope, panelCriteria: Criteria): TargetSearchBody {
  const { code, status, ...criteria } = toServerCriteria(panelCriteria)
  return {
    ...scope,
    ...criteria,
    targetCode: code,
    targetStatus: status,
    division: panelCriteria.blockValue,
    listTargetRMCode: rms,
    customerName: '',
    opportunityCode: '',
  }
}
