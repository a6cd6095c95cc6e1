/*
 * Checks the customer filter as plain state changes, with no rendering and no server. `open`
 * builds the state after the branches and RMs have loaded, small step functions then apply the
 * user's choices, and the tests compare the resulting `scope` or the picker options. RMs are
 * delivered by calling `storeRms` by hand, so a test can also stop while they are still pending.
 */
import { expect, test } from 'vitest'
import {
  type ChartFilterState,
  chooseBlock,
  chooseBranchLv1,
  chooseBranchLv2,
  chooseDate,
  chooseRegion,
  chooseReportType,
  chooseRm,
  emptyFilter,
  initFilter,
  pickersOf,
  storeRms,
} from './customerFilter'

const branch = (code: string, parentCode: string, region: string) => ({
  code,
  name: code.toLowerCase(),
  parentCode,
  parentName: parentCode.toLowerCase(),
  region,
})
/**
 * Region "Bắc" has two main branches, region "Nam" a single one with a single subbranch. M1 stands
 * after N1 and N2, so the expected "M1,N1,N2" also proves the sorting.
 */
const domain = [
  branch('N1', 'N', 'Bắc'),
  branch('N2', 'N', 'Bắc'),
  branch('M1', 'M', 'Bắc'),
  branch('S1', 'S', 'Nam'),
]
const rms = [
  { rmCode: 'R1', rmName: 'An' },
  { rmCode: 'R2', rmName: 'Bình' },
]

function open(ownBranch = 'N1', branches = domain) {
  const user = { branch: ownBranch, branchName: 'own', code: 'R9', fullName: 'Hà' }
  // Months count from 0, so this is 31 May 2026. The next day is then 1 June, which also changes
  // the month.
  const first = { ...emptyFilter(user), block: 'SME', date: new Date(2026, 4, 31) }
  const opened = initFilter(first, branches)
  // Without branches, `initFilter` has already stored the user as the only RM and no query is
  // pending.
  return opened.pendingRmQuery ? storeRms(opened, rms) : opened
}

type Step = (state: ChartFilterState) => ChartFilterState

const region = (value: string) => (state: ChartFilterState) => chooseRegion(state, value)
const branchLv1 = (value: string) => (state: ChartFilterState) => chooseBranchLv1(state, value)
const branchLv2 = (value: string) => (state: ChartFilterState) => chooseBranchLv2(state, value)
const nextDay = (state: ChartFilterState) => chooseDate(state, new Date(2026, 5, 1))
/**
 * Choosing the RM report only requests the RMs and leaves the old scope in place. `storeRms` then
 * selects the first RM and builds the new scope.
 */
const rmReport = (state: ChartFilterState) => storeRms(chooseReportType(state, 'rm'), rms)

test.each<[string, Step[], object]>([
  ["the user's own branch at first", [], { area: 'Bắc', branchCodeCap1: '', branchCodeCap2: 'N1' }],
  [
    'a region with all its branches',
    [region('Bắc')],
    { area: 'Bắc', branchCodeCap1: '', branchCodeCap2: 'M1,N1,N2' },
  ],
  ['all regions', [region('')], { area: '', branchCodeCap1: '', branchCodeCap2: 'M1,N1,N2,S1' }],
  [
    'a main branch with all its subbranches',
    [branchLv1('N')],
    { area: 'Bắc', branchCodeCap1: 'N', branchCodeCap2: 'N1,N2' },
  ],
  [
    'one branch, selected while all regions are shown',
    [region(''), branchLv2('S1')],
    { area: '', branchCodeCap1: '', branchCodeCap2: 'S1' },
  ],
  [
    'another day for all branches of a region',
    [region('Bắc'), nextDay],
    { area: 'Bắc', branchCodeCap1: '', branchCodeCap2: 'M1,N1,N2', transactionDate: '01/06/2026' },
  ],
  [
    "the first RM of the user's own branch",
    [region('Nam'), rmReport],
    { rmCode: 'R1', branchCodeCap2: 'N1' },
  ],
  ['another RM', [rmReport, state => chooseRm(state, 'R2')], { rmCode: 'R2', branchCodeCap2: '' }],
  [
    'the first RM of all branches',
    [rmReport, branchLv2(''), state => storeRms(state, rms)],
    { rmCode: 'R1', branchCodeCap2: '' },
  ],
  [
    "another division, starting with the user's own branch",
    [region('Nam'), state => chooseBlock(state, 'CIB')],
    { blockCode: 'CIB', area: 'Bắc', branchCodeCap1: '', branchCodeCap2: 'N1' },
  ],
])('the charts show %s', (_, steps, expected) => {
  const { scope } = steps.reduce((state, step) => step(state), open())
  // `toEqual` also fails on extra fields, so an RM scope must not carry `area` or
  // `branchCodeCap1`. `expected` comes last so that a case can override the two defaults.
  expect(scope).toEqual({ blockCode: 'SME', transactionDate: '31/05/2026', ...expected })
})

test('the options of a picker depend on the other pickers, and include "Tất cả" if there are several', () => {
  // The "Tất cả" option has the value "", so a list that offers it starts with a comma.
  const shown = (state: ChartFilterState) =>
    pickersOf(state).map(({ choices, value }) => [value, choices.map(choice => choice.value).join()])
  const all = region('')(open())
  expect(shown(all)).toEqual([
    ['', ',Bắc,Nam'],
    ['', ',M,N,S'],
    ['', ',M1,N1,N2,S1'],
  ])
  // Selecting N2 also selects its region and main branch, which narrows the two lower lists. The
  // region list stays complete.
  expect(shown(branchLv2('N2')(all))).toEqual([
    ['Bắc', ',Bắc,Nam'],
    ['N', ',M,N'],
    ['N2', ',N1,N2'],
  ])
  expect(shown(region('Nam')(all))).toEqual([
    ['Nam', ',Bắc,Nam'],
    ['S', 'S'],
    ['S1', 'S1'],
  ])
})

test("works if the user's own branch is not among the loaded branches, or none are loaded", () => {
  const outside = open('X1')
  expect(outside.scope).toMatchObject({ area: '', branchCodeCap1: '', branchCodeCap2: 'X1' })
  // X1 is added as a fifth branch, and "Tất cả" makes 6. It has no region, so the selected region
  // is undefined rather than "" and no level 1 branch is offered.
  expect(pickersOf(outside).map(({ choices }) => choices.length)).toEqual([3, 0, 6])

  const alone = open('X1', [])
  expect(alone).toMatchObject({ hasBranches: false, scope: { rmCode: 'R9', branchCodeCap2: 'X1' } })
  expect(chooseBlock(alone, 'CIB').scope).toMatchObject({
    blockCode: 'CIB',
    rmCode: 'R9',
    branchCodeCap2: 'X1',
  })
})

test('a date selected while RMs load applies to branches at once, and to RMs once they are loaded', () => {
  // The pending RM query makes `chooseDate` store the date without touching the scope.
  const waiting = nextDay(chooseReportType(open(), 'rm'))
  expect(waiting.scope).toMatchObject({ transactionDate: '31/05/2026' })
  expect(storeRms(waiting, rms).scope).toMatchObject({ rmCode: 'R1', transactionDate: '01/06/2026' })

  // RMs are pending here too, but the report type is already "branch", so the new day goes
  // straight into the scope.
  const opening = initFilter(emptyFilter({ branch: 'N1', fullName: 'Hà' }), domain)
  expect(nextDay(opening).scope).toMatchObject({ branchCodeCap2: 'N1', transactionDate: '01/06/2026' })
})
