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

export type ChartFilterEvents = {
  onChange: (filter: CustomerChartFilter) => void
  /** Called with what is looked up before the next change. */
  onLookup: (answer: Promise<unknown>) => void
}

/** The state of the filter, and the look-ups that it waits for. One that fails leaves the pickers as they were. */
export function useChartFilter({ onChange, onLookup }: ChartFilterEvents) {
  const dispatch = useAppDispatch()
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.DASHBOARD)?.rsid ?? ''
  const user = useAppUser().getBasiclUserLoginInfo()
  const block = useAppSelector(state => state.dashboardState.TypeDashboard)
  const [state, setState] = useState(() => emptyFilter(user))
  const { lookup, scope } = state

  // A block that was chosen here is in the state already; one chosen in another dashboard opens the filter anew.
  const isOpenFor = useEffectEvent((shown: string) => state.branches.length > 0 && state.block === shown)
  const announce = useEffectEvent(onLookup)
  useEffect(() => {
    if (!block || isOpenFor(block)) return
    let isCurrent = true
    setState(old => ({ ...old, block }))
    const answer = dashboardApi.fetchBranchesByDomain({ rsId, scope: 'VIEW' })
    announce(answer)
    answer.then(domain => isCurrent && setState(old => openFilter(old, domain))).catch(handleException)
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
    announce(answer)
    answer
      .then(rms => isCurrent && setState(old => takeRms(old, rms)))
      .catch(() => isCurrent && setState(old => ({ ...old, lookup: undefined })))
    return () => {
      isCurrent = false
    }
  }, [lookup])

  const emit = useEffectEvent((chosen: CustomerScope) => onChange({ rsId, ...chosen }))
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
