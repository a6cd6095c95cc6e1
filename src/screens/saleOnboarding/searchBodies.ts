import { rsIdOf } from '#/store/rsIdOf'
import type { RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { type Criteria, noCriteria, sentCriteria } from './criteria'
import type { OpportunitySearchBody, SaleOnboardingSearchBody, TargetSearchBody } from './saleTypes'

const { RS_NAME } = AppConstants

/** The part that all searches share: whose records the user may see. */
function scopeOf(state: RootState, permission: string) {
  const { lstBranches, lstRuleView } = state.saleOpportunityState
  return {
    lstBranches,
    listRuleView: lstRuleView,
    allRm: true,
    allBranch: true,
    rsId: rsIdOf(state, permission),
    scope: 'VIEW',
  } as const
}

/** A tab opens with all records of its block, whatever its panel still holds of an earlier search. */
export function opportunityBody(state: RootState, isOpening: boolean): OpportunitySearchBody {
  const { blockValue, lstAssignTo, ...rest } = state.saleOpportunityState
  const { code, ...criteria } = sentCriteria(isOpening ? noCriteria : { blockValue, ...rest })
  return {
    ...scopeOf(state, RS_NAME.OPPORTUNITY),
    ...criteria,
    opportunityCode: code,
    divisionCode: blockValue || undefined,
    listAssignTo: lstAssignTo,
    fullName: '',
    mobileNumber: '',
    identifiedNumber: '',
  }
}

export function saleOnboardingBody(state: RootState, isOpening: boolean): SaleOnboardingSearchBody {
  const { saleOnboardingState: held, saleOpportunityState } = state
  const { code, status, ...criteria } = sentCriteria(isOpening ? noCriteria : held)
  return {
    ...scopeOf(state, RS_NAME.OPPORTUNITY),
    ...criteria,
    saleCode: code,
    saleStatus: status,
    division: held.blockValue,
    listSaleRMCode: saleOpportunityState.lstAssignTo,
    customerName: '',
    saleBranchCode: '',
    targetCode: '',
  }
}

export function targetBody(state: RootState, held: Criteria): TargetSearchBody {
  const { code, status, ...criteria } = sentCriteria(held)
  return {
    ...scopeOf(state, RS_NAME.TARGET_ONBOARDING),
    ...criteria,
    targetCode: code,
    targetStatus: status,
    division: held.blockValue,
    listTargetRMCode: state.saleOpportunityState.lstAssignTo,
    customerName: '',
    opportunityCode: '',
  }
}
