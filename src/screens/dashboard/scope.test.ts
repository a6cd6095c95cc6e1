import { expect, test } from 'vitest'
import {
  ALL,
  branchLv2Choices,
  changeBlock,
  changeReport,
  chooseBranches,
  everyCustomer,
  isComplete,
  type Known,
  type Scope,
  startScope,
} from './scope'

const branch = (code: string, parentCode: string, region: string) => ({
  code,
  name: code,
  parentCode,
  parentName: parentCode,
  region,
})
const data = [
  branch('A1', 'A', 'Bắc'),
  branch('A2', 'A', 'Bắc'),
  branch('B1', 'B', 'Bắc'),
  branch('C1', 'C', 'Nam'),
]
const rm = (rmCode: string, branchCode: string) => ({ rmCode, rmName: rmCode, branchCode })
const role = (division: string, manager: boolean) => ({ division, divisionName: division, manager })
const reports = { RM: '01', BRANCH: '02' }

function known(scope: Partial<Scope>, roles = [role('CIB', true), role('SME', true)], own = 'A1'): Known {
  return {
    scope: { reportType: reports.BRANCH, dateType: 'DAY', lineCustomer: everyCustomer, ...scope },
    reports,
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

test('a manager begins with the own branch, anybody else with the own figures', () => {
  expect(startScope(known({}))).toEqual({
    division: role('SME', true),
    reportType: '02',
    region: 'Bắc',
    branchLv1: 'A',
    branchLv2: 'A1',
  })
  const own = { reportType: '01', branchLv2: 'A1', rm: { value: 'ME' } }
  expect(startScope(known({}, [role('CIB', false)]))).toMatchObject({ ...own, division: role('CIB', false) })
  expect(startScope(known({}, [], 'X9'))).toMatchObject({ ...own, division: undefined, branchLv2: 'X9' })
})

test('in a block that the user does not manage, the own figures take the place of all others', () => {
  const branches = known({ region: ALL, branchLv1: ALL, branchLv2: 'A1,A2,B1,C1' })
  expect(changeBlock(branches, role('CIB', false))).toMatchObject({
    reportType: '01',
    branchLv2: 'A1',
    rm: { value: 'ME' },
  })
  expect(changeBlock(branches, role('CIB', true))).toMatchObject({ rm: { value: 'K1' } })
})

test('a choice that cannot be met changes nothing', () => {
  const withoutRms = known({}, undefined, 'B1')
  expect(changeBlock(withoutRms, role('CIB', true))).toBeUndefined()
  expect(changeReport(withoutRms, reports.RM)).toBeUndefined()
  expect(chooseBranches(known({ region: 'Nam', branchLv1: 'A' }), undefined)).toBeUndefined()
})

test.each([
  [ALL, ALL, 'A1,A2,B1,C1'],
  ['Bắc', ALL, 'A1,A2,B1'],
  ['Bắc', 'A', 'A1,A2'],
  [ALL, 'C', 'C1'],
])('region %s and branch %s stand for %s', (region, branchLv1, codes) => {
  const state = known({ region, branchLv1 })
  expect(chooseBranches(state, undefined)).toEqual({ branchLv2: codes, rm: undefined })
  expect(branchLv2Choices(state)[0]?.value).toBe(codes)
})

test('nobody is asked about without a code', () => {
  const rmReport = { reportType: '01', branchLv2: 'A1', dateType: 'DAY', lineCustomer: everyCustomer }
  const choice = (value: string) => ({ key: 0, value, text: '' })
  expect(isComplete({ ...rmReport, rm: choice('') }, reports)).toBe(false)
  expect(isComplete({ ...rmReport, rm: choice('ME') }, reports)).toBe(true)
  expect(isComplete({ ...rmReport, reportType: '02', branchLv2: '' }, reports)).toBe(false)
  // A branch without RMs.
  expect(chooseBranches(known(rmReport), 'C1')).toEqual({ branchLv2: 'C1', rm: undefined })
})
