/*
 * Keeps the customer dashboard's filter in step with the division in the store. A new division
 * triggers the request for branches, whose answer goes through `initFilter`. A `pendingRmQuery` in
 * the state triggers the request for RMs, and `storeRms` handles that answer. Once the state has a
 * `scope`, it goes to `onChange` together with `rsId`.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { handleException } from '#/api/createAppError'
import { newestOnly } from '#/api/newestOnly'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { dashboardApi } from '../dashboardApi'
import { setTypeDashboard } from '../dashboardSlice'
import { chooseBlock, emptyFilter, initFilter, storeRms } from './customerFilter'
import type { CustomerChartFilter, CustomerScope } from './customerTypes'

/** State of the customer dashboard's filter. Also loads the branches and RMs to select from. */
export function useChartFilter(onChange: (filter: CustomerChartFilter) => void) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.DASHBOARD)
  const user = useAppUser().getBasiclUserLoginInfo()
  const block = useAppSelector(state => state.dashboardState.TypeDashboard)
  const [state, setState] = useState(() => emptyFilter(user))
  // Starts as true if a division is already selected, so that the first render counts as loading
  // before any effect has run.
  const [areBranchesLoading, setAreBranchesLoading] = useState(block !== '')
  // Kept in state because both effects depend on this object. A new one in each render would run
  // them again each time.
  const [takeTurn] = useState(() => ({ branches: newestOnly(), rms: newestOnly() }))
  const { pendingRmQuery, scope } = state

  // True if the branches are loaded and `shown` equals the division selected in the filter.
  const isFilterSetFor = useEffectEvent((shown: string) => state.branches.length > 0 && state.block === shown)
  useEffect(() => {
    const isNewest = takeTurn.branches()
    // The turn is taken before this check, so an answer to an earlier request is outdated even if
    // no new request follows.
    if (!block || isFilterSetFor(block)) return
    setState(old => ({ ...old, block }))
    dashboardApi
      .fetchBranchesByDomain({ rsId, scope: 'VIEW' })
      .then(domain => isNewest() && setState(old => initFilter(old, domain)), handleException)
      .then(() => isNewest() && setAreBranchesLoading(false))
  }, [block, rsId, takeTurn])

  useEffect(() => {
    const isNewest = takeTurn.rms()
    if (!pendingRmQuery) return
    const answer =
      'branchCode' in pendingRmQuery
        ? dashboardApi.fetchRMByBlockAndBranch(pendingRmQuery)
        : dashboardApi.fetchRMInBranches(pendingRmQuery)
    // A failure also removes the query. Otherwise `isFilterLoading` would stay true while there is
    // no `scope`.
    answer.then(
      rms => isNewest() && setState(old => storeRms(old, rms)),
      () => isNewest() && setState(old => ({ ...old, pendingRmQuery: undefined })),
    )
  }, [pendingRmQuery, takeTurn])

  // Start loading the charts before the next paint. Otherwise they would briefly show "no data".
  const notifyCharts = useEffectEvent((chosen: CustomerScope) => onChange({ rsId, ...chosen }))
  // `notifyCharts` sees the latest `onChange` and `rsId`, but changes to them don't run this
  // effect.
  useLayoutEffect(() => {
    if (scope) notifyCharts(scope)
  }, [scope])

  return {
    state,
    /** True while the initial filter values load. */
    isFilterLoading: !scope && (areBranchesLoading || pendingRmQuery !== undefined),
    change: setState,
    chooseBlock(chosen: string) {
      setState(old => chooseBlock(old, chosen))
      dispatch(setTypeDashboard(chosen))
    },
  }
}
