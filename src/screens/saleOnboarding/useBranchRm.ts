import { useAppSelector } from '#/store/hooks'
import { withCode } from '#/utils/withCode'

/** The branches of the user's scope and the RMs who work there, as pickers offer them. */
export function useBranchRm() {
  const listBranch = useAppSelector(state => state.saleOpportunityState.listBranch)
  const listRm = useAppSelector(state => state.saleOpportunityState.listRm)
  const branches = listBranch.map(({ code, name }) => ({ code: `${code}`, name: withCode(code, name) }))
  const rms = listRm
    // "NTS" is on leave.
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
    /** Whoever comes first is chosen with another branch. */
    firstRmOf: (branch: string) => rmsOf(branch)[0]?.code ?? '',
  }
}

/** The code of a "code - name". */
export const codeOf = (text: string | null | undefined) => text?.split(' - ')[0] ?? ''
