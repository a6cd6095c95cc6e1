import { useEffect, useEffectEvent, useState } from 'react'
import { handleException } from '#/api/createAppError'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { dashboardApi } from '../dashboardApi'
import { setTypeDashboard } from '../dashboardSlice'
import { chooseBlock, emptyFilter, openFilter, takeRms } from './customerFilter'
import type { CustomerChartFilter, CustomerScope } from './customerTypes'

/** The state of the filter, and the look-ups that it waits for. One that fails leaves all as it was. */
export function useChartFilter(onChange?: (filter: CustomerChartFilter) => void) {
  const dispatch = useAppDispatch()
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.DASHBOARD)?.rsid ?? ''
  const user = useAppUser().getBasiclUserLoginInfo()
  const block = useAppSelector(state => state.dashboardState.TypeDashboard)
  const [state, setState] = useState(() => emptyFilter(user))
  const { lookup, scope } = state

  // A block that was chosen here is in the state already; one chosen in another dashboard opens the filter anew.
  const isOpenFor = useEffectEvent((shown: string) => state.branches.length > 0 && state.block === shown)
  useEffect(() => {
    if (!block || isOpenFor(block)) return
    let isCurrent = true
    setState(old => ({ ...old, block }))
    dashboardApi
      .fetchBranchesByDomain({ rsId, scope: 'VIEW' })
      .then(domain => isCurrent && setState(old => openFilter(old, domain)))
      .catch(handleException)
    return () => {
      isCurrent = false
    }
  }, [block, rsId])

  useEffect(() => {
    if (!lookup) return
    let isCurrent = true
    const answer =
      'branchCode' in lookup
        ? dashboardApi.fetchRMByBlockAndBranch(lookup)
        : dashboardApi.fetchRMInBranches(lookup)
    answer
      .then(rms => isCurrent && setState(old => takeRms(old, rms)))
      .catch(() => isCurrent && setState(old => ({ ...old, lookup: undefined })))
    return () => {
      isCurrent = false
    }
  }, [lookup])

  const emit = useEffectEvent((chosen: CustomerScope) => onChange?.({ rsId, ...chosen }))
  useEffect(() => {
    if (scope) emit(scope)
  }, [scope])

  return {
    state,
    change: setState,
    chooseBlock(chosen: string) {
      if (chosen === block) return
      setState(old => chooseBlock(old, chosen))
      dispatch(setTypeDashboard(chosen))
    },
  }
}
