import { useEffect, useEffectEvent } from 'react'
import { fetchAllRms } from '#/api/organisationApi'
import { useLoad } from '#/api/useLoad'
import type { RmOption } from '#/store/createListFilterSlice'
import { ownRmOption, rmOptions } from '#/store/rmOptions'
import { AppConstants } from '#/utils/constants'
import { useAppUser } from './AppUserProvider'
import { usePermission } from './usePermission'

type Offer = {
  /** If set, only RMs of this division are loaded. */
  rmBlock?: string
  branches: string[]
  /**
   * If true, sorts the RMs by branch, in the order of `branches`. Has no effect while no branch is selected.
   */
  groupsByBranch?: boolean
  /** Called with the options for the RM picker, and again whenever they change. */
  onChange: (options: RmOption[]) => void
}

/** Loads the options for an RM picker: the RMs of the given branches, or all RMs if `branches` is empty. */
export function useRmOptions({ rmBlock, branches, groupsByBranch, onChange }: Offer) {
  const { rsId } = usePermission(AppConstants.RS_NAME.RM)
  const user = useAppUser().getBasiclUserLoginInfo()
  const { data, errorString } = useLoad({
    key: ['rmOptions', rsId, rmBlock],
    load: () => fetchAllRms(rsId, rmBlock),
  })

  const updateOptions = useEffectEvent((answer: typeof data, hasFailed: boolean, chosen: string[]) => {
    const employees = answer?.content ?? []
    const ofBranches = chosen.length > 0 ? chosen : undefined
    onChange(
      hasFailed ? [ownRmOption(user)] : rmOptions({ employees, user, branches: ofBranches, groupsByBranch }),
    )
  })
  useEffect(() => updateOptions(data, !!errorString, branches), [data, errorString, branches])
}
