import type { BasicUserInfo, RoleTitleDTO } from '#/api/loginTypes'
import { translate } from '#/i18n/translate'
import { withCode } from '#/utils/withCode'
import type { BranchDomainDTO, BranchRmDTO } from './dashboardApi'
import { choicesWithAll, type FilterChoice, toChoices } from './filterChoices'

/** The selected filter values of the income dashboard or the business dashboard. */
export type Scope = {
  reportType: string
  dateType: string
  /** The selected division (SME or CIB), with the user's role in it. */
  division?: RoleTitleDTO
  /** `region` and `branchLv1` can be `ALL`. */
  region?: string
  branchLv1?: string
  /** Code of a level 2 branch, or several codes joined by ",". */
  branchLv2?: string
  rm?: FilterChoice
  lineCustomer: FilterChoice
}

/** Codes of the two report types. Each dashboard has its own codes. */
export type ReportTypes = { RM: string; BRANCH: string }

/** The selected filter values, and the data used to build the filter's lists of options. */
export type ScopeContext = {
  scope: Scope
  reportTypes: ReportTypes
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
export const allCustomers: FilterChoice = { key: 0, value: ALL, text: 'Tất cả' }

/**
 * Whether the user has selected a branch (for a branch report) or an RM (for an RM report). Check this before
 * loading: without an RM code, the server sends other RMs' figures.
 */
export const isComplete = ({ reportType, branchLv2, rm }: Scope, reportTypes: ReportTypes) =>
  reportType === reportTypes.BRANCH ? !!branchLv2 : !!rm?.value

// Options of the pickers

export function regionChoices({ tree }: Pick<ScopeContext, 'tree'>) {
  return choicesWithAll(
    tree.regions.map(({ region }) => ({ value: region, text: region })),
    ALL,
  )
}

export function branchLv1Choices({ tree, scope }: ScopeContext) {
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

export function branchLv2Choices(context: ScopeContext) {
  const { tree, scope, reportTypes } = context
  const rowOf = ({ code, name }: BranchDomainDTO) => ({ value: code, text: withCode(code, name) })
  if (scope.reportType === reportTypes.RM) return toChoices(tree.data.map(rowOf))
  const branches = branchesWithin(context)
  return choicesWithAll(branches.map(rowOf), codesOf(branches))
}

/** Returns the RMs of the selected branch, or an empty list if several branches are selected. */
export function rmChoices(
  { tree, scope }: ScopeContext,
  branch = scope.branchLv2,
  division = scope.division,
) {
  const groups = division?.division === 'SME' ? tree.rmGroupByBranchSME : tree.rmGroupByBranchCIB
  const rms = groups[branch ?? ''] ?? []
  return toChoices(rms.map(({ rmCode, rmName }) => ({ value: rmCode, text: withCode(rmCode, rmName) })))
}

/** Returns the options of the customer type picker. The SME division has no "large customers" option. */
export function customerChoices({ scope }: ScopeContext) {
  const lines = [
    allCustomers,
    { value: 'FDI', text: translate('fdi_customer') },
    { value: 'KHL', text: translate('khl_customer') },
  ]
  return toChoices(scope.division?.division === 'SME' ? lines.slice(0, 2) : lines)
}

/** Returns the branches in the selected region that belong to the selected level 1 branch. */
function branchesWithin({ tree, scope }: ScopeContext) {
  return tree.data.filter(
    ({ region, parentCode }) =>
      (scope.region === ALL || scope.region === region) &&
      (scope.branchLv1 === ALL || scope.branchLv1 === parentCode),
  )
}

const codesOf = (branches: BranchDomainDTO[]) => branches.map(({ code }) => code).join()

// Changes to the filter

/** New values for some fields of the filter, or undefined if nothing changes. */
export type ScopeChange = Partial<Scope> | undefined

const ownBranch = ({ tree, user }: ScopeContext) => tree.data.find(({ code }) => code === user?.branch)

/** Returns the initial filter values. Managers start with their own branch, RMs with their own figures. */
export function startScope(context: ScopeContext): ScopeChange {
  const roleIn = (block: string) => context.roles.find(({ division }) => division === block)
  return ownScope(context, roleIn('SME') ?? roleIn('CIB'))
}

function ownScope(context: ScopeContext, division?: RoleTitleDTO): ScopeChange {
  const { reportTypes, user } = context
  const own = ownBranch(context)
  const branchLv2 = own?.code ?? user?.branch ?? ''
  return division?.manager
    ? { division, reportType: reportTypes.BRANCH, branchLv2, region: own?.region, branchLv1: own?.parentCode }
    : { division, reportType: reportTypes.RM, branchLv2, rm: { key: 0, value: user?.code ?? '', text: '' } }
}

export function changeReport(context: ScopeContext, reportType: string): ScopeChange {
  const own = ownBranch(context)
  if (!own) return
  const { code: branchLv2, region, parentCode: branchLv1 } = own
  if (reportType === context.reportTypes.BRANCH)
    return { reportType, branchLv2, region, branchLv1, rm: undefined }
  const [rm] = rmChoices(context, branchLv2)
  return rm && { reportType, branchLv2, region: undefined, branchLv1: undefined, rm }
}

/** Selects a division. Users who aren't managers in that division see only their own figures. */
export function changeBlock(context: ScopeContext, division: RoleTitleDTO): ScopeChange {
  if (!division.manager) return { ...ownScope(context, division), lineCustomer: allCustomers }
  const [rm] = rmChoices(context, ownBranch(context)?.code, division)
  return rm && { division, rm, lineCustomer: allCustomers }
}

/**
 * Selects the branches in `value`, such as "A1,A2". Without a `value`, selects all branches that the picker
 * offers.
 */
export function chooseBranches(context: ScopeContext, value: string | undefined): ScopeChange {
  if (value) return { branchLv2: value, rm: rmChoices(context, value)[0] }
  const branchLv2 = codesOf(branchesWithin(context))
  return branchLv2 ? { branchLv2, rm: undefined } : undefined
}
