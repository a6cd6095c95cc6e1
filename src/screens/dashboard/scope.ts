import type { BasicUserInfo, RoleTitleDTO } from '#/api/loginTypes'
import { translate } from '#/i18n/translate'
import { withCode } from '#/utils/withCode'
import type { BranchDomainDTO, BranchRmDTO } from './dashboardApi'
import { choicesWithAll, type FilterChoice, toChoices } from './filterChoices'

/** Whose figures the income and the business dashboard show: those of one RM, or those of branches. */
export type Scope = {
  reportType: string
  dateType: string
  /** The block, as the user holds it. */
  division?: RoleTitleDTO
  /** A region and the code of a branch, or `ALL`; an RM's figures have none. */
  region?: string
  branchLv1?: string
  /** A code, or several joined by ",". */
  branchLv2?: string
  rm?: FilterChoice
  lineCustomer: FilterChoice
}

/** How a dashboard tells the two kinds of report apart. */
export type Reports = { RM: string; BRANCH: string }

/** What the choices depend on. */
export type Known = {
  scope: Scope
  reports: Reports
  tree: {
    data: BranchDomainDTO[]
    regions: BranchDomainDTO[]
    branchesLv1: BranchDomainDTO[]
    rmGroupByBranchSME: Record<string, BranchRmDTO[]>
    rmGroupByBranchCIB: Record<string, BranchRmDTO[]>
  }
  user?: BasicUserInfo
  roles: RoleTitleDTO[]
}

export const ALL = 'ALL'
export const everyCustomer: FilterChoice = { key: 0, value: ALL, text: 'Tất cả' }

/** Whether it is known whose figures to ask for. Without an RM's code the server would answer for all of them. */
export const isComplete = ({ reportType, branchLv2, rm }: Scope, reports: Reports) =>
  reportType === reports.BRANCH ? !!branchLv2 : !!rm?.value

// What there is to choose from

export function regionChoices({ tree }: Pick<Known, 'tree'>) {
  return choicesWithAll(
    tree.regions.map(({ region }) => ({ value: region, text: region })),
    ALL,
  )
}

export function branchLv1Choices({ tree, scope }: Known) {
  const branches = tree.branchesLv1.filter(({ region }) => scope.region === ALL || region === scope.region)
  const isOnly = branches.length === 1
  return choicesWithAll(
    branches.map(({ parentCode, parentName }) => ({
      value: parentCode,
      text: isOnly ? parentName : withCode(parentCode, parentName),
    })),
    ALL,
  )
}

export function branchLv2Choices(known: Known) {
  const { tree, scope, reports } = known
  const rowOf = ({ code, name }: BranchDomainDTO) => ({ value: code, text: withCode(code, name) })
  if (scope.reportType === reports.RM) return toChoices(tree.data.map(rowOf))
  const branches = branchesWithin(known)
  return choicesWithAll(branches.map(rowOf), codesOf(branches))
}

/** The RMs of one branch; several branches together have none to choose from. */
export function rmChoices({ tree, scope }: Known, branch = scope.branchLv2, division = scope.division) {
  const groups = division?.division === 'SME' ? tree.rmGroupByBranchSME : tree.rmGroupByBranchCIB
  const rms = groups[branch ?? ''] ?? []
  return toChoices(rms.map(({ rmCode, rmName }) => ({ value: rmCode, text: withCode(rmCode, rmName) })))
}

/** Large customers are a line of their own only in the other block. */
export function customerChoices({ scope }: Known) {
  const lines = [
    everyCustomer,
    { value: 'FDI', text: translate('fdi_customer') },
    { value: 'KHL', text: translate('khl_customer') },
  ]
  return toChoices(scope.division?.division === 'SME' ? lines.slice(0, 2) : lines)
}

/** The branches in the chosen region and under the chosen branch above them. */
function branchesWithin({ tree, scope }: Known) {
  return tree.data.filter(
    ({ region, parentCode }) =>
      (scope.region === ALL || scope.region === region) &&
      (scope.branchLv1 === ALL || scope.branchLv1 === parentCode),
  )
}

const codesOf = (branches: BranchDomainDTO[]) => branches.map(({ code }) => code).join()

// What a choice changes: nothing where it cannot be met

export type Change = Partial<Scope> | undefined

const ownBranch = ({ tree, user }: Known) => tree.data.find(({ code }) => code === user?.branch)

/** A manager begins with the own branch, anybody else with the own figures. */
export function startScope(known: Known): Change {
  const roleIn = (block: string) => known.roles.find(({ division }) => division === block)
  return ownScope(known, roleIn('SME') ?? roleIn('CIB'))
}

function ownScope(known: Known, division?: RoleTitleDTO): Change {
  const { reports, user } = known
  const own = ownBranch(known)
  const branchLv2 = own?.code ?? user?.branch ?? ''
  return division?.manager
    ? { division, reportType: reports.BRANCH, branchLv2, region: own?.region, branchLv1: own?.parentCode }
    : { division, reportType: reports.RM, branchLv2, rm: { key: 0, value: user?.code ?? '', text: '' } }
}

export function changeReport(known: Known, reportType: string): Change {
  const own = ownBranch(known)
  if (!own) return
  const { code: branchLv2, region, parentCode: branchLv1 } = own
  if (reportType === known.reports.BRANCH) return { reportType, branchLv2, region, branchLv1, rm: undefined }
  const [rm] = rmChoices(known, branchLv2)
  return rm && { reportType, branchLv2, region: undefined, branchLv1: undefined, rm }
}

/** In a block that the user does not manage, nobody's figures but the own ones are shown. */
export function changeBlock(known: Known, division: RoleTitleDTO): Change {
  if (!division.manager) return { ...ownScope(known, division), lineCustomer: everyCustomer }
  const [rm] = rmChoices(known, ownBranch(known)?.code, division)
  return rm && { division, rm, lineCustomer: everyCustomer }
}

/** Without a value these are all branches in the chosen region and under the chosen branch above them. */
export function chooseBranches(known: Known, value: string | undefined): Change {
  if (value) return { branchLv2: value, rm: rmChoices(known, value)[0] }
  const branchLv2 = codesOf(branchesWithin(known))
  return branchLv2 ? { branchLv2, rm: undefined } : undefined
}
