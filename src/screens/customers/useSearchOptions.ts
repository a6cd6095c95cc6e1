/*
 * Fills the customer search pickers from three independent loads, whose results go to the store
 * instead of being returned. The RM options depend on more than their load: they are rebuilt from
 * the loaded employees when the chosen branch changes, and reduced to the user's own option when
 * that load fails.
 */
import { useEffect, useEffectEvent } from 'react'
import { fetchAllRms, organisationApi } from '#/api/organisationApi'
import { useLoad } from '#/api/useLoad'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { branchOptions } from '#/store/branchOptions'
import type { RmOption } from '#/store/createListFilterSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { ownRmOption, rmOptions } from '#/store/rmOptions'
import { AppConstants } from '#/utils/constants'
import { dataBranch, dataCareer, dataRM } from './customerSliceV2'
import { CustomerV2 } from './customerV2Api'

/** Loads the picker options of the search panel into the store: branches, RMs and industries. */
export function useSearchOptions() {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.KH360)
  const user = useAppUser().getBasiclUserLoginInfo()
  const branch = useAppSelector(state => state.tenderDataSlice.BranchCode)

  const rms = useLoad({
    key: ['customerRms', rsId],
    load: () => fetchAllRms(rsId),
    store: ({ content }) => {
      // An empty response leaves the options in the store as they are.
      if (content.length > 0) dispatch(dataRM(rmOptions({ employees: content, user, more: [unassigned] })))
    },
  })
  useLoad({
    key: ['customerBranches', rsId],
    load: () => organisationApi.fetchAllBranchesByUser({ scope: 'VIEW', rsId }),
    store: branches => dispatch(dataBranch(branchOptions(branches))),
  })
  useLoad({
    key: ['industries'],
    load: CustomerV2.getCareerApi,
    store: industries => dispatch(dataCareer(industries)),
  })

  // As an effect event this reads the latest employees and user without making them dependencies,
  // so the effect below runs on mount and when the branch changes, not after each load.
  const offerRmsOf = useEffectEvent((chosen: string | string[]) => {
    const employees = rms.data?.content ?? []
    // An empty string means no branch filter. Otherwise flat() accepts both forms: 'A' becomes
    // ['A'], and ['A', 'B'] stays ['A', 'B'].
    const branches = chosen === '' ? undefined : [chosen].flat()
    dispatch(dataRM(rmOptions({ employees, user, branches, more: [unassigned] })))
  })
  useEffect(() => offerRmsOf(branch), [branch])

  const offerOwnRm = useEffectEvent(() => dispatch(dataRM([ownRmOption(user)])))
  useEffect(() => {
    if (rms.errorString) offerOwnRm()
  }, [rms.errorString])
}

/** Option to find customers without an RM. */
const unassigned: RmOption = {
  text: 'Chưa gán',
  value: 'UN_ASSIGN',
  key: 'UN_ASSIGN',
  fullName: 'Chưa gán',
  hrsCode: 'UN_ASSIGN',
  code: 'UN_ASSIGN',
}
