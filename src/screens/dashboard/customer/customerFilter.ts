import { dayjs } from '#/utils/dates'
import { withCode } from '#/utils/withCode'
import type { BranchDomainDTO, BranchRmDTO } from '../dashboardApi'
import { choicesWithAll, type FilterChoice, toChoices } from '../filterChoices'
import { firstOfEach } from '../grouping'
import type { CustomerScope } from './customerTypes'

export const sides = { RM: 'rm', BRANCH: 'branch' }

type User = { branch: string; branchName?: string; code?: string; fullName: string }

/** The user's own branch may lie outside the domain, in no region and under no branch. */
type Branch = Pick<BranchDomainDTO, 'code' | 'name'> & Partial<BranchDomainDTO>

export type ChartFilterState = {
  user: User
  block: string
  date: Date
  /** One of `sides`. */
  side: string
  /** What the user may choose among, the own branch included. Empty until it is loaded. */
  branches: Branch[]
  /** False for a user who may choose nothing but block and date. */
  hasBranches: boolean
  /** "" stands for all; undefined for none, since the own branch may lie outside every region. */
  region?: string
  branchLv1?: string
  branchLv2: string
  rms: FilterChoice[]
  rm: string
  /** The RMs being asked for: at first those of the own branch, later those of chosen ones. */
  lookup?: ({ branchCode: string } | { branchCodes: string[] }) & { blockCode: string }
  /** What the charts are to show: a new record with every choice, even when the same is chosen again. */
  scope?: CustomerScope
}

export const emptyFilter = (user: User = { branch: '', fullName: '' }): ChartFilterState => ({
  user,
  block: '',
  date: dayjs().subtract(1, 'day').toDate(),
  side: sides.RM,
  branches: [],
  hasBranches: true,
  branchLv2: '',
  rms: [],
  rm: '',
})

// What there is to choose from

const byText = (a: { text: string }, b: { text: string }) => a.text.localeCompare(b.text, 'vi')

function regionChoices({ branches }: ChartFilterState) {
  const regions = firstOfEach(branches, ({ region }) => region).flatMap(({ region }) => region || [])
  return choicesWithAll(regions.map(region => ({ value: region, text: region })).sort(byText))
}

function branchLv1Choices({ branches, region }: ChartFilterState) {
  const inRegion = branches.filter(branch => region === '' || (region && branch.region === region))
  const rows = firstOfEach(inRegion, ({ parentCode }) => parentCode).flatMap(({ parentCode, parentName }) =>
    parentCode ? { value: parentCode, text: withCode(parentCode, parentName) } : [],
  )
  return choicesWithAll(rows.sort(byText))
}

/** Beside the RMs, all branches; else those within the chosen region and branch above them. */
function branchLv2Choices({ branches, side, region, branchLv1 }: ChartFilterState) {
  const isWithin = (branch: Branch) =>
    (!region || branch.region === region) && (!branchLv1 || branch.parentCode === branchLv1)
  const rows = branches
    .filter(branch => side === sides.RM || isWithin(branch))
    .map(({ code, name }) => ({ value: code, text: withCode(code, name) }))
  return choicesWithAll(rows.sort(byText))
}

/** The pickers of the chosen side, each with what it is about and what a choice in it leads to. */
export function pickersOf(state: ChartFilterState) {
  const branch = { choices: branchLv2Choices(state), value: state.branchLv2, choose: chooseBranchLv2 }
  if (state.side === sides.RM) {
    const rms = state.lookup ? [] : state.rms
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

// What a choice leads to

/** Takes the branches that the user may see, and begins with the own one. */
export function openFilter(state: ChartFilterState, domain: BranchDomainDTO[]): ChartFilterState {
  const { user, block } = state
  const own = { code: user.branch, name: user.branchName ?? '' }
  const hasBranches = domain.length > 0
  const next = around(user.branch, {
    ...state,
    branches: domain.some(({ code }) => code === own.code) ? domain : [...domain, own],
    hasBranches,
    side: hasBranches ? sides.BRANCH : sides.RM,
  })
  return hasBranches
    ? { ...next, lookup: { branchCode: user.branch, blockCode: block } }
    : takeRms(next, [{ rmCode: user.code ?? '', rmName: user.fullName }])
}

export function takeRms(state: ChartFilterState, found: Pick<BranchRmDTO, 'rmCode' | 'rmName'>[]) {
  const rms = toChoices(
    found.map(({ rmCode, rmName }) => ({ value: rmCode, text: withCode(rmCode, rmName) })),
  )
  const next = { ...state, rms, rm: rms[0]?.value ?? '' }
  return show(
    next,
    state.side === sides.RM ? ofRm(next) : ofBranches(next, next.branchLv2, branchLv1Choices(next)[0]?.value),
  )
}

export function chooseBlock(state: ChartFilterState, block: string): ChartFilterState {
  const next = { ...state, block }
  // A filter that is not open yet opens with the new block.
  if (state.branches.length === 0) return next
  return state.hasBranches ? chooseSide(next, state.side) : show(next, ofRm(next))
}

/** Also the side that is chosen already begins with the own branch again. */
export function chooseSide(state: ChartFilterState, side: string): ChartFilterState {
  const { branch } = state.user
  const next = around(branch, { ...state, side })
  return side === sides.RM ? askRms(next, [branch]) : show(next, ofBranches(next, branch))
}

export function chooseRegion(state: ChartFilterState, region: string) {
  const next = { ...state, region }
  return chooseAllWithin({ ...next, branchLv1: branchLv1Choices(next)[0]?.value })
}

export function chooseBranchLv1(state: ChartFilterState, branchLv1: string) {
  return chooseAllWithin({ ...state, branchLv1 }, branchLv1)
}

export function chooseBranchLv2(state: ChartFilterState, code: string): ChartFilterState {
  if (state.side === sides.RM) {
    return askRms({ ...state, branchLv2: code }, code ? [code] : codesOf(branchLv2Choices(state)))
  }
  return code ? show(around(code, state), ofBranches(state, code)) : chooseAllWithin(state)
}

export function chooseRm(state: ChartFilterState, rm: string) {
  return show({ ...state, rm }, { rmCode: rm, branchCodeCap2: '' })
}

export function chooseDate(state: ChartFilterState, date: Date): ChartFilterState {
  const next = { ...state, date }
  // The charts of an RM follow with the RMs.
  if (state.lookup && state.side === sides.RM) return next
  const branches = state.branchLv2 || codesOf(branchLv2Choices(state)).join()
  return show(next, state.side === sides.RM ? ofRm(state) : ofBranches(state, branches))
}

/** Chooses a branch with the region and the branch that it lies in. */
function around(code: string, state: ChartFilterState): ChartFilterState {
  const { region, parentCode } = state.branches.find(branch => branch.code === code) ?? {}
  return { ...state, region, branchLv1: parentCode, branchLv2: code }
}

function chooseAllWithin(state: ChartFilterState, branchCodeCap1?: string) {
  const choices = branchLv2Choices(state)
  const next = { ...state, branchLv2: choices[0]?.value ?? '' }
  return show(next, ofBranches(next, codesOf(choices).join(), branchCodeCap1))
}

const codesOf = (choices: FilterChoice[]) => choices.flatMap(({ value }) => value || [])

function askRms(state: ChartFilterState, branchCodes: string[]): ChartFilterState {
  return { ...state, lookup: { branchCodes, blockCode: state.block } }
}

const ofRm = ({ rm, branchLv2 }: ChartFilterState) => ({ rmCode: rm, branchCodeCap2: branchLv2 })

const ofBranches = ({ region = '' }: ChartFilterState, branchCodeCap2: string, branchCodeCap1 = '') => ({
  area: region,
  branchCodeCap1,
  branchCodeCap2,
})

function show(
  state: ChartFilterState,
  whose: ReturnType<typeof ofRm> | ReturnType<typeof ofBranches>,
): ChartFilterState {
  const transactionDate = dayjs(state.date).format('DD/MM/YYYY')
  return { ...state, lookup: undefined, scope: { blockCode: state.block, ...whose, transactionDate } }
}
