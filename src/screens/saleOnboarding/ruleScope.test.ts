/*
 * Checks how permission rules turn into allowed divisions, into the request body for loading RMs,
 * and into the scope that later searches use.
 */
import { expect, test } from 'vitest'
import { allowedBlocks, parseBodyForListRmApi, ruleScopeOf } from './ruleScope'

const blocks = ['SME', 'INDIV', 'CIB'].map(code => ({ code, name: code }))
const ruleOf = (allowed: string | null) => ({ division: 'SME', ruleDivision: { division: allowed } })

// One rule can name several divisions, separated by commas. The result follows the order of
// `blocks`, not that of the rules, and "OTHER" is dropped because no block has that code.
test.each([
  { allowed: ['CIB,SME', 'INDIV'], expected: ['SME', 'INDIV', 'CIB'] },
  { allowed: ['CIB', 'All'], expected: ['SME', 'INDIV', 'CIB'] },
  { allowed: ['INDIV', null, 'OTHER'], expected: ['INDIV'] },
  { allowed: [], expected: [] },
])('permission rules for the blocks $allowed allow $expected', ({ allowed, expected }) => {
  expect(allowedBlocks(allowed.map(ruleOf), blocks).map(({ code }) => code)).toEqual(expected)
})

test('loads RMs by the first rule for SME, and includes inactive RMs in the search criteria', () => {
  const rules = [
    { division: 'CIB', ruleDivision: { branch: ['B1'], ruleAssign: ['L1'], view: ['OWN'] } },
    { division: 'SME', ruleDivision: { branch: ['B2'], ruleAssign: ['L2'], view: ['OWN', 'BRANCH'] } },
    { division: 'SME', ruleDivision: { branch: ['B3'] } },
  ]
  expect(parseBodyForListRmApi(rules, 'id', 'VIEW')).toEqual({
    lstBranchCode: ['B2'],
    lstLevelRmCode: ['L2'],
    rsId: 'id',
    scope: 'VIEW',
  })
  const rms = [{ rmCode: 'RM1', branchCode: 'B2', active: false }]
  // `blockValue` is empty because these rules set no `ruleDivision.division`, so no block is
  // allowed. Views come from all three rules, and the repeated "OWN" is kept.
  expect(ruleScopeOf(rules, blocks, rms, [{ code: 'B2' }])).toMatchObject({
    blockValue: '',
    lstAssignTo: ['RM1'],
    lstBranches: ['B2'],
    lstRuleView: ['OWN', 'OWN', 'BRANCH'],
  })
})
