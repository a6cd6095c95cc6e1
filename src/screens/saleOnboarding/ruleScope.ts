import type { BlockInfo, RuleTitle } from '#/api/loginTypes'
import { convertString } from '#/utils/empty'
import type { BranchLookupBody, RmLookupBody, RuleBranchRecord, RuleRmRecord } from './saleTypes'

/** The rule that branches and RMs are looked up by. */
const ruleOfSme = (rules: RuleTitle[]) => rules.find(({ division }) => division === 'SME')?.ruleDivision

export function parseBodyForListRmApi(rules: RuleTitle[], rsId: string, scope: 'VIEW'): RmLookupBody {
  const rule = ruleOfSme(rules)
  return { lstBranchCode: rule?.branch, lstLevelRmCode: rule?.ruleAssign, rsId, scope }
}

export function parseBodyForListBranchApi(rules: RuleTitle[], rsId: string, scope: 'VIEW'): BranchLookupBody {
  return { listBranchCode: ruleOfSme(rules)?.branch, rsId, scope }
}

/** The blocks that any of the rules allows, in the order of all blocks. */
export function allowedBlocks(rules: RuleTitle[], blocks: BlockInfo[]) {
  const codes = rules.flatMap(({ ruleDivision }) => convertString(ruleDivision?.division).split(','))
  return codes.includes('All') ? blocks : blocks.filter(({ code }) => codes.includes(code))
}

/** Everything that the lists and forms of sales need to know of the user's rules. */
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
