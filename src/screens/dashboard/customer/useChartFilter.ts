import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { handleException } from '#/api/createAppError'
import { newestOnly } from '#/api/newestOnly'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { dashboardApi } from '../dashboardApi'
import { setTypeDashboard } from '../dashboardSlice'
import { chooseBlock, emptyFilter, openFilter, takeRms } from './customerFilter'
import type { CustomerChartFilter, CustomerScope } from './customerTypes'

/** The state of the filter, and the look-ups that it waits for. One that fails leaves pickers and charts as they were. */
export function useChartFilter(onChange: (filter: CustomerChartFilter) => void) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.DASHBOARD)
  const user = useAppUser().getBasiclUserLoginInfo()
  const block = useAppSelector(state => state.dashboardState.TypeDashboard)
  const [state, setState] = useState(() => emptyFilter(user))
  const [isOpening, setIsOpening] = useState(block !== '')
  const [takeTurn] = useState(() => ({ branches: newestOnly(), rms: newestOnly() }))
  const { lookup, scope } = state

  // A block that was chosen here is in the state already; one chosen in another dashboard opens the filter anew.
  const isOpenFor = useEffectEvent((shown: string) => state.branches.length > 0 && state.block === shown)
  useEffect(() => {
    const isNewest = takeTurn.branches()
    if (!block || isOpenFor(block)) return
    setState(old => ({ ...old, block }))
    dashboardApi
      .fetchBranchesByDomain({ rsId, scope: 'VIEW' })
      .then(domain => isNewest() && setState(old => openFilter(old, domain)), handleException)
      .then(() => isNewest() && setIsOpening(false))
  }, [block, rsId, takeTurn])

  useEffect(() => {
    const isNewest = takeTurn.rms()
    if (!lookup) return
    const answer =
      'branchCode' in lookup
        ? dashboardApi.fetchRMByBlockAndBranch(lookup)
        : dashboardApi.fetchRMInBranches(lookup)
    answer.then(
      rms => isNewest() && setState(old => takeRms(old, rms)),
      () => isNewest() && setState(old => ({ ...old, lookup: undefined })),
    )
  }, [lookup, takeTurn])

  // Before the drawing, so that the charts don't seem empty between the filter's wait and their own.
  const emit = useEffectEvent((chosen: CustomerScope) => onChange({ rsId, ...chosen }))
  useLayoutEffect(() => {
    if (scope) emit(scope)
  }, [scope])

  return {
    state,
    /** Whether the charts have yet to hear for the first time what they are to show. */
    isSettling: !scope && (isOpening || lookup !== undefined),
    change: setState,
    chooseBlock(chosen: string) {
      setState(old => chooseBlock(old, chosen))
      dispatch(setTypeDashboard(chosen))
    },
  }
}
