import { dayjs } from '#/utils/dates'
import { withCode } from '#/utils/withCode'
import type { BranchDomainDTO, BranchRmDTO } from '../dashboardApi'
import { choicesWithAll, type FilterChoice, toChoices } from '../filterChoices'
import { uniqueBy } from '../grouping'
import type { CustomerScope } from './customerTypes'

export const customerReportTypes = { RM: 'rm', BRANCH: 'branch' }

type User = { branch: string; branchName?: string; code?: string; fullName: string }

/** A branch. The user's own branch may have no region and no parent branch. */
type Branch = Pick<BranchDomainDTO, 'code' | 'name'> & Partial<BranchDomainDTO>

export type ChartFilterState = {
  user: User
  block: string
  date: Date
  /** "rm" shows the figures of one RM, "branch" shows those of one or more branches. */
  reportType: string
  /** The branches from the server. The user's own branch is added if it is missing. */
  branches: Branch[]
  /** False if the server returned no branches for the user. */
  hasBranches: boolean
  /** The selected region, or "" for all regions. */
  region?: string
  /** The selected level 1 branch, or "" for all. */
  branchLv1?: string
  branchLv2: string
  rms: FilterChoice[]
  rm: string
  /** Query for the list of RMs that is loading. Undefined if none is loading. */
  pendingRmQuery?: ({ branchCode: string } | { branchCodes: string[] }) & { blockCode: string }
  /** Filter values for the charts. A new object makes the charts reload, even if its values are the same. */
  scope?: CustomerScope
}

export const emptyFilter = (user: User = { branch: '', fullName: '' }): ChartFilterState => ({
  user,
  block: '',
  date: dayjs().subtract(1, 'day').toDate(),
  reportType: customerReportTypes.RM,
  branches: [],
  hasBranches: true,
  branchLv2: '',
  rms: [],
  rm: '',
})

// Options of the pickers

const byText = (a: { text: string }, b: { text: string }) => a.text.localeCompare(b.text, 'vi')

function regionChoices({ branches }: ChartFilterState) {
  const regions = uniqueBy(branches, ({ region }) => region).flatMap(({ region }) => region || [])
  return choicesWithAll(regions.map(region => ({ value: region, text: region })).sort(byText))
}

function branchLv1Choices({ branches, region }: ChartFilterState) {
  const inRegion = branches.filter(branch => region === '' || (region && branch.region === region))
  const rows = uniqueBy(inRegion, ({ parentCode }) => parentCode).flatMap(({ parentCode, parentName }) =>
    parentCode ? { value: parentCode, text: withCode(parentCode, parentName) } : [],
  )
  return choicesWithAll(rows.sort(byText))
}

/** Returns the options of the level 2 branch picker. For an RM report, the picker offers all branches. */
function branchLv2Choices({ branches, reportType, region, branchLv1 }: ChartFilterState) {
  const isWithin = (branch: Branch) =>
    (!region || branch.region === region) && (!branchLv1 || branch.parentCode === branchLv1)
  const rows = branches
    .filter(branch => reportType === customerReportTypes.RM || isWithin(branch))
    .map(({ code, name }) => ({ value: code, text: withCode(code, name) }))
  return choicesWithAll(rows.sort(byText))
}

/** Returns the pickers of the selected report type, each with its options, value and change handler. */
export function pickersOf(state: ChartFilterState) {
  const branch = { choices: branchLv2Choices(state), value: state.branchLv2, choose: chooseBranchLv2 }
  if (state.reportType === customerReportTypes.RM) {
    const rms = state.pendingRmQuery ? [] : state.rms
    return [
      { label: 'RM', width: 260, choices: rms, value: state.rm, choose: chooseRm },
      { label: 'Chi nhánh', width: 260, ...branch },
    ]
  }
  const { region, branchLv1 } = state
  return [
    { label: 'Vùng', width: 126, choices: regionChoices(state), value: region, choose: chooseRegion },
    {
      label: 'CN cấp 1',
      width: 214,
      choices: branchLv1Choices(state),
      value: branchLv1,
      choose: chooseBranchLv1,
    },
    { label: 'CN cấp 2', width: 214, ...branch },
  ]
}

// Changes to the filter

/** Stores the loaded branches and selects the user's own branch. */
export function initFilter(state: ChartFilterState, domain: BranchDomainDTO[]): ChartFilterState {
  const { user, block } = state
  const own = { code: user.branch, name: user.branchName ?? '' }
  const hasBranches = domain.length > 0
  const next = selectBranch(user.branch, {
    ...state,
    branches: domain.some(({ code }) => code === own.code) ? domain : [...domain, own],
    hasBranches,
    reportType: hasBranches ? customerReportTypes.BRANCH : customerReportTypes.RM,
  })
  return hasBranches
    ? { ...next, pendingRmQuery: { branchCode: user.branch, blockCode: block } }
    : storeRms(next, [{ rmCode: user.code ?? '', rmName: user.fullName }])
}

export function storeRms(state: ChartFilterState, found: Pick<BranchRmDTO, 'rmCode' | 'rmName'>[]) {
  const rms = toChoices(
    found.map(({ rmCode, rmName }) => ({ value: rmCode, text: withCode(rmCode, rmName) })),
  )
  const next = { ...state, rms, rm: rms[0]?.value ?? '' }
  return withScope(
    next,
    state.reportType === customerReportTypes.RM
      ? rmScope(next)
      : branchScope(next, next.branchLv2, branchLv1Choices(next)[0]?.value),
  )
}

export function chooseBlock(state: ChartFilterState, block: string): ChartFilterState {
  const next = { ...state, block }
  // Until the branches are loaded, only store the division. `initFilter` sets the other filter values later.
  if (state.branches.length === 0) return next
  return state.hasBranches ? chooseReportType(next, state.reportType) : withScope(next, rmScope(next))
}

/** Selects a report type and the user's own branch. */
export function chooseReportType(state: ChartFilterState, reportType: string): ChartFilterState {
  const { branch } = state.user
  const next = selectBranch(branch, { ...state, reportType })
  return reportType === customerReportTypes.RM
    ? requestRms(next, [branch])
    : withScope(next, branchScope(next, branch))
}

export function chooseRegion(state: ChartFilterState, region: string) {
  const next = { ...state, region }
  return chooseAllBranches({ ...next, branchLv1: branchLv1Choices(next)[0]?.value })
}

export function chooseBranchLv1(state: ChartFilterState, branchLv1: string) {
  return chooseAllBranches({ ...state, branchLv1 }, branchLv1)
}

export function chooseBranchLv2(state: ChartFilterState, code: string): ChartFilterState {
  if (state.reportType === customerReportTypes.RM) {
    return requestRms({ ...state, branchLv2: code }, code ? [code] : codesOf(branchLv2Choices(state)))
  }
  return code ? withScope(selectBranch(code, state), branchScope(state, code)) : chooseAllBranches(state)
}

export function chooseRm(state: ChartFilterState, rm: string) {
  return withScope({ ...state, rm }, { rmCode: rm, branchCodeCap2: '' })
}

export function chooseDate(state: ChartFilterState, date: Date): ChartFilterState {
  const next = { ...state, date }
  // Don't load the charts yet. They load after the list of RMs.
  if (state.pendingRmQuery && state.reportType === customerReportTypes.RM) return next
  const branches = state.branchLv2 || codesOf(branchLv2Choices(state)).join()
  return withScope(
    next,
    state.reportType === customerReportTypes.RM ? rmScope(state) : branchScope(state, branches),
  )
}

/** Selects a branch together with its region and its parent branch. */
function selectBranch(code: string, state: ChartFilterState): ChartFilterState {
  const { region, parentCode } = state.branches.find(branch => branch.code === code) ?? {}
  return { ...state, region, branchLv1: parentCode, branchLv2: code }
}

function chooseAllBranches(state: ChartFilterState, branchCodeCap1?: string) {
  const choices = branchLv2Choices(state)
  const next = { ...state, branchLv2: choices[0]?.value ?? '' }
  return withScope(next, branchScope(next, codesOf(choices).join(), branchCodeCap1))
}

const codesOf = (choices: FilterChoice[]) => choices.flatMap(({ value }) => value || [])

function requestRms(state: ChartFilterState, branchCodes: string[]): ChartFilterState {
  return { ...state, pendingRmQuery: { branchCodes, blockCode: state.block } }
}

const rmScope = ({ rm, branchLv2 }: ChartFilterState) => ({ rmCode: rm, branchCodeCap2: branchLv2 })

const branchScope = ({ region = '' }: ChartFilterState, branchCodeCap2: string, branchCodeCap1 = '') => ({
  area: region,
  branchCodeCap1,
  branchCodeCap2,
})

function withScope(
  state: ChartFilterState,
  whose: ReturnType<typeof rmScope> | ReturnType<typeof branchScope>,
): ChartFilterState {
  const transactionDate = dayjs(state.date).format('DD/MM/YYYY')
  return { ...state, pendingRmQuery: undefined, scope: { blockCode: state.block, ...whose, transactionDate } }
}
