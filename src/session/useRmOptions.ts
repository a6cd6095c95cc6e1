import { useEffect, useEffectEvent } from 'react'
import { useLoad } from '#/api/useLoad'
import { fetchEveryRm } from '#/screens/dashboard/dashboardApi'
import type { RmOption } from '#/store/createListFilterSlice'
import { ownRmOption, rmOptions } from '#/store/rmOptions'
import { AppConstants } from '#/utils/constants'
import { useCommon } from './AppCommonProvider'
import { useAppUser } from './AppUserProvider'

type Offer = {
  /** Only the RMs of this block. */
  rmBlock?: string
  branches: string[]
  /** Takes the options, again whenever they change. */
  offer: (options: RmOption[]) => void
}

/** Offers the RMs of the chosen branches, or everybody's while none is chosen. */
export function useRmOptions({ rmBlock, branches, offer }: Offer) {
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.RM)?.rsid ?? ''
  const user = useAppUser().getBasiclUserLoginInfo()
  const { data, errorString } = useLoad({
    key: ['rmOptions', rsId, rmBlock],
    load: () => fetchEveryRm(rsId, rmBlock),
  })

  const offerAnew = useEffectEvent((answer: typeof data, hasFailed: boolean, chosen: string[]) => {
    const employees = answer?.content ?? []
    const ofBranches = chosen.length > 0 ? chosen : undefined
    offer(hasFailed ? [ownRmOption(user)] : rmOptions({ employees, user, branches: ofBranches }))
  })
  useEffect(() => offerAnew(data, !!errorString, branches), [data, errorString, branches])
}
