import { useRef } from 'react'
import { toAppError } from '#/api/createAppError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useBeforeLeave } from '#/utils/useBeforeLeave'
import { toggleLoadingDetail } from './onboardSupportSlice'
import { tellFailure } from './useStatusAction'

export type LeaveAfter = (step: Promise<unknown>) => void

/** Whoever leaves the open request waits for the saves and uploads under way, and stays if one of them fails. */
export function useLeaveAfter(): LeaveAfter {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const isCovered = useAppSelector(state => state.onboardSupportState.isLoadingUpdateDetail)
  const underWay = useRef(new Set<Promise<unknown>>())

  useBeforeLeave(leave => {
    if (isCovered || underWay.current.size === 0) return true
    dispatch(toggleLoadingDetail(true))
    Promise.all(underWay.current)
      .finally(() => dispatch(toggleLoadingDetail(false)))
      .then(leave, error => showDialog(tellFailure(toAppError(error).message)))
    return false
  })

  return step => {
    const end = () => underWay.current.delete(step)
    underWay.current.add(step)
    step.then(end, end)
  }
}
