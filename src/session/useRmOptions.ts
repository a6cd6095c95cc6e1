import { useEffect, useEffectEvent } from 'react'
import { fetchEveryRm } from '#/api/organisationApi'
import { useLoad } from '#/api/useLoad'
import type { RmOption } from '#/store/createListFilterSlice'
import { ownRmOption, rmOptions } from '#/store/rmOptions'
import { AppConstants } from '#/utils/constants'
import { useAppUser } from './AppUserProvider'
import { usePermission } from './usePermission'

type Offer = {
  /** Only the RMs of this block. */
  rmBlock?: string
  branches: string[]
  /** Gathers the RMs of each of them, in their order. */
  byBranch?: boolean
  /** Takes the options, again whenever they change. */
  offer: (options: RmOption[]) => void
}

/** Offers the RMs of the chosen branches, or everybody's while none is chosen. */
export function useRmOptions({ rmBlock, branches, byBranch, offer }: Offer) {
  const { rsId } = usePermission(AppConstants.RS_NAME.RM)
  const user = useAppUser().getBasiclUserLoginInfo()
  const { data, errorString } = useLoad({
    key: ['rmOptions', rsId, rmBlock],
    load: () => fetchEveryRm(rsId, rmBlock),
  })

  const offerAnew = useEffectEvent((answer: typeof data, hasFailed: boolean, chosen: string[]) => {
    const employees = answer?.content ?? []
    const ofBranches = chosen.length > 0 ? chosen : undefined
    offer(hasFailed ? [ownRmOption(user)] : rmOptions({ employees, user, branches: ofBranches, byBranch }))
  })
  useEffect(() => offerAnew(data, !!errorString, branches), [data, errorString, branches])
}
