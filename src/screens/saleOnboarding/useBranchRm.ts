import { useAppSelector } from '#/store/hooks'
import { withCode } from '#/utils/withCode'

/** Returns the branches that the user may select, and the RMs who currently work there. */
export function useBranchRm() {
  const listBranch = useAppSelector(state => state.saleOpportunityState.listBranch)
  const listRm = useAppSelector(state => state.saleOpportunityState.listRm)
  const branches = listBranch.map(({ code, name }) => ({ code: `${code}`, name: withCode(code, name) }))
  const rms = listRm
    // Status "NTS" means that the RM is on maternity leave.
    .filter(({ active, statusWork }) => active && statusWork !== 'NTS')
    .map(({ rmCode, rmName, branchCode }) => ({
      code: `${rmCode}`,
      name: withCode(rmCode, rmName),
      branchCode,
    }))
  const rmsOf = (branch: string) => rms.filter(({ branchCode }) => branchCode === branch)
  return {
    branches,
    rms,
    rmsOf,
    /** Returns the RM to preselect for a branch. */
    firstRmOf: (branch: string) => rmsOf(branch)[0]?.code ?? '',
  }
}

/** Returns the code from a "code - name" text. */
export const codeOf = (text: string | null | undefined) => text?.split(' - ')[0] ?? ''
