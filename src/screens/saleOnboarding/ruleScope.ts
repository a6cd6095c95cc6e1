import type { BlockInfo, RuleTitle } from '#/api/loginTypes'
import { convertString } from '#/utils/empty'
import type { BranchLookupBody, RmLookupBody, RuleBranchRecord, RuleRmRecord } from './saleTypes'

/** Returns the user's permission rule for the SME division. */
const findSmeRule = (rules: RuleTitle[]) => rules.find(({ division }) => division === 'SME')?.ruleDivision

export function parseBodyForListRmApi(rules: RuleTitle[], rsId: string, scope: 'VIEW'): RmLookupBody {
  const rule = findSmeRule(rules)
  return { lstBranchCode: rule?.branch, lstLevelRmCode: rule?.ruleAssign, rsId, scope }
}

export function parseBodyForListBranchApi(rules: RuleTitle[], rsId: string, scope: 'VIEW'): BranchLookupBody {
  return { listBranchCode: findSmeRule(rules)?.branch, rsId, scope }
}

/** Returns the divisions that at least one permission rule lets the user access. */
export function allowedBlocks(rules: RuleTitle[], blocks: BlockInfo[]) {
  const codes = rules.flatMap(({ ruleDivision }) => convertString(ruleDivision?.division).split(','))
  return codes.includes('All') ? blocks : blocks.filter(({ code }) => codes.includes(code))
}

/** Returns the divisions, branches and RMs that the user's permission rules allow in the sales screens. */
export function ruleScopeOf(
  rules: RuleTitle[],
  blocks: BlockInfo[],
  listRm: RuleRmRecord[],
  listBranch: RuleBranchRecord[],
) {
  const lstDivisionCode = allowedBlocks(rules, blocks)
  return {
    lstDivisionCode,
    blockValue: lstDivisionCode[0]?.code ?? '',
    lstAssignTo: listRm.flatMap(({ rmCode }) => rmCode || []),
    lstBranches: listBranch.flatMap(({ code }) => code || []),
    lstRuleView: rules.flatMap(({ ruleDivision }) => ruleDivision?.view ?? []),
    listRm,
    listBranch,
  }
}

export type RuleScope = ReturnType<typeof ruleScopeOf>
