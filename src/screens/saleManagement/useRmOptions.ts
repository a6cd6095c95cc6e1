/*
 * Keeps the RM options in the store in step with the loaded employees and the chosen branches. One
 * request fetches the employees without a branch filter, and branches are applied afterwards on
 * the device, so choosing another branch changes the options without changing the request key. The
 * hook returns nothing: its result is what it dispatches.
 */
import { useEffect, useEffectEvent } from 'react'
import { useLoad } from '#/api/useLoad'
import { dashboardApi } from '#/screens/dashboard/dashboardApi'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { ownRmOption, rmOptions } from '#/store/rmOptions'
import { AppConstants } from '#/utils/constants'
import { dataRM } from './onboardListSlice'

const EVERYTHING = 2_147_483_647

/** Offers the RMs of the chosen branches, or everybody's while none is chosen. */
export function useRmOptions() {
  const dispatch = useAppDispatch()
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.RM)?.rsid ?? ''
  const user = useAppUser().getBasiclUserLoginInfo()
  const branches = useAppSelector(state => state.RegionSlice.listRegionState)
  const { data, errorString } = useLoad({
    key: ['rmsOfBlock', rsId],
    load: () =>
      dashboardApi.fetchAllRM({
        crmIsActive: 'true',
        page: 0,
        rmBlock: 'SME',
        rsId,
        branchCodes: [],
        scope: 'VIEW',
        size: EVERYTHING,
      }),
  })

  // An effect event reads the current user without making it a reason to run the effect again.
  const offer = useEffectEvent((answer: typeof data, hasFailed: boolean, chosen: string[]) => {
    const employees = answer?.content ?? []
    const ofBranches = chosen.length > 0 ? chosen : undefined
    // If loading failed, the user is still offered their own entry. Until data arrives, the
    // options are built from an empty employee list.
    dispatch(dataRM(hasFailed ? [ownRmOption(user)] : rmOptions({ employees, user, branches: ofBranches })))
  })
  useEffect(() => offer(data, !!errorString, branches), [data, errorString, branches])
}
