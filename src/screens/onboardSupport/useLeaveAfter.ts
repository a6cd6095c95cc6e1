import { useRef } from 'react'
import { toAppError } from '#/api/createAppError'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useBeforeLeave } from '#/utils/useBeforeLeave'
import { toggleLoadingDetail } from './onboardSupportSlice'
import type { useSaveDraft } from './useSaveDraft'
import { tellFailure } from './useStatusAction'

export type LeaveAfter = (upload: Promise<unknown>) => void

/**
 * Whoever leaves the open request waits until the server has its draft and the uploads under way, and is asked if one
 * of them fails. `goOnAfterSaves` does the same for whatever else takes the request's place.
 */
export function useLeaveAfter({ isDraftStored, settleDraft }: ReturnType<typeof useSaveDraft>) {
  const dispatch = useAppDispatch()
  const ask = useScreenDialog()
  const isCovered = useAppSelector(state => state.onboardSupportState.isLoadingUpdateDetail)
  const uploads = useRef(new Set<Promise<unknown>>())

  const isSettled = () => isDraftStored() && uploads.current.size === 0
  const waitFor = (goOn: () => void) => {
    dispatch(toggleLoadingDetail(true))
    Promise.all([settleDraft(), ...uploads.current])
      .finally(() => dispatch(toggleLoadingDetail(false)))
      .then(goOn, error =>
        ask({
          ...tellFailure(toAppError(error).message),
          buttonCancel: { label: 'Không lưu', onPress: goOn },
        }),
      )
  }
  useBeforeLeave(leave => {
    if (isCovered || isSettled()) return true
    waitFor(leave)
    return false
  })

  return {
    leaveAfter: (upload: Promise<unknown>) => {
      const end = () => uploads.current.delete(upload)
      uploads.current.add(upload)
      upload.then(end, end)
    },
    goOnAfterSaves: (goOn: () => void) => (isSettled() ? goOn() : waitFor(goOn)),
  }
}
