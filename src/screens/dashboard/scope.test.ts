/*
 * Checks the rules for changing the dashboard filter: where a user starts, what a manager and an
 * RM get to see, and when a selection is refused. The tests build a context from a small branch
 * tree and compare the change that each function returns. Those functions return only the fields
 * to change, or undefined to leave the filter alone.
 */
import { expect, test } from 'vitest'
import {
  ALL,
  allCustomers,
  branchLv2Choices,
  changeBlock,
  changeReport,
  chooseBranches,
  isComplete,
  type Scope,
  type ScopeContext,
  startScope,
} from './scope'

const branch = (code: string, parentCode: string, region: string) => ({
  code,
  name: code,
  parentCode,
  parentName: parentCode,
  region,
})
/**
 * Region "Bắc" has two level 1 branches, "A" with two branches below it and "B" with one. "Nam"
 * has only "C1".
 */
const data = [
  branch('A1', 'A', 'Bắc'),
  branch('A2', 'A', 'Bắc'),
  branch('B1', 'B', 'Bắc'),
  branch('C1', 'C', 'Nam'),
]
const rm = (rmCode: string, branchCode: string) => ({ rmCode, rmName: rmCode, branchCode })
const role = (division: string, manager: boolean) => ({ division, divisionName: division, manager })
const reportTypes = { RM: '01', BRANCH: '02' }

/**
 * By default the user manages both divisions and belongs to branch "A1", the only branch with RMs.
 * Passing undefined for `roles` keeps that default, while an empty array means no role at all.
 */
function contextWith(
  scope: Partial<Scope>,
  roles = [role('CIB', true), role('SME', true)],
  own = 'A1',
): ScopeContext {
  return {
    scope: { reportType: reportTypes.BRANCH, dateType: 'DAY', lineCustomer: allCustomers, ...scope },
    reportTypes,
    roles,
    user: { username: 'me', fullName: 'Me', hrsCode: '1', code: 'ME', branch: own },
    tree: {
      data,
      regions: [],
      branchesLv1: [],
      rmGroupByBranchSME: { A1: [rm('S1', 'A1'), rm('ME', 'A1')] },
      rmGroupByBranchCIB: { A1: [rm('K1', 'A1')] },
    },
  }
}

test('starts with the own branch for a manager, and with the own figures for an RM', () => {
  // SME is chosen although CIB comes first in the roles.
  expect(startScope(contextWith({}))).toEqual({
    division: role('SME', true),
    reportType: '02',
    region: 'Bắc',
    branchLv1: 'A',
    branchLv2: 'A1',
  })
  const own = { reportType: '01', branchLv2: 'A1', rm: { value: 'ME' } }
  expect(startScope(contextWith({}, [role('CIB', false)]))).toMatchObject({
    ...own,
    division: role('CIB', false),
  })
  // Branch "X9" isn't in the tree, so the user's own branch code is used as it is.
  expect(startScope(contextWith({}, [], 'X9'))).toMatchObject({
    ...own,
    division: undefined,
    branchLv2: 'X9',
  })
})

test('in a division that the user does not manage, only their own figures are shown', () => {
  // Several branches are selected here, and the change has to bring the user back to "A1".
  const branches = contextWith({ region: ALL, branchLv1: ALL, branchLv2: 'A1,A2,B1,C1' })
  expect(changeBlock(branches, role('CIB', false))).toMatchObject({
    reportType: '01',
    branchLv2: 'A1',
    rm: { value: 'ME' },
  })
  // A manager gets the first RM of their own branch in the new division, and "K1" is the only one
  // in CIB.
  expect(changeBlock(branches, role('CIB', true))).toMatchObject({ rm: { value: 'K1' } })
})

test('a selection that is not possible changes nothing', () => {
  // "B1" has no RMs, so there is no first RM to select and both changes are refused.
  const withoutRms = contextWith({}, undefined, 'B1')
  expect(changeBlock(withoutRms, role('CIB', true))).toBeUndefined()
  expect(changeReport(withoutRms, reportTypes.RM)).toBeUndefined()
  // No branch of region "Nam" belongs to "A", so there are no codes to join.
  expect(chooseBranches(contextWith({ region: 'Nam', branchLv1: 'A' }), undefined)).toBeUndefined()
})

test.each([
  [ALL, ALL, 'A1,A2,B1,C1'],
  ['Bắc', ALL, 'A1,A2,B1'],
  ['Bắc', 'A', 'A1,A2'],
  [ALL, 'C', 'C1'],
])('region %s and branch %s select the branches %s', (region, branchLv1, codes) => {
  const state = contextWith({ region, branchLv1 })
  expect(chooseBranches(state, undefined)).toEqual({ branchLv2: codes, rm: undefined })
  // The picker's first option has to carry the same codes as a choice without a value.
  expect(branchLv2Choices(state)[0]?.value).toBe(codes)
})

test('the filter is incomplete without the code of an RM or a branch', () => {
  const rmReport = { reportType: '01', branchLv2: 'A1', dateType: 'DAY', lineCustomer: allCustomers }
  const choice = (value: string) => ({ key: 0, value, text: '' })
  // An RM object alone isn't enough: its code must not be empty.
  expect(isComplete({ ...rmReport, rm: choice('') }, reportTypes)).toBe(false)
  expect(isComplete({ ...rmReport, rm: choice('ME') }, reportTypes)).toBe(true)
  expect(isComplete({ ...rmReport, reportType: '02', branchLv2: '' }, reportTypes)).toBe(false)
  // Branch "C1" has no RMs.
  expect(chooseBranches(contextWith(rmReport), 'C1')).toEqual({ branchLv2: 'C1', rm: undefined })
})
