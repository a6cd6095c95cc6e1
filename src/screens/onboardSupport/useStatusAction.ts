import { toAppError } from '#/api/createAppError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { useMarkSaved } from '#/components/fields/useUnsavedText'
import { useAppDispatch } from '#/store/hooks'
import { useAppNavigation } from '#/utils/navigation'
import { toggleLoadingDetail } from './onboardSupportSlice'

type StatusAction<Reply> = {
  call: () => Promise<Reply>
  successMessage: string
  /**
   * List to open after the support request's status has changed: 6 is the RM's list, 7 the manager's list.
   */
  tabIndex: 6 | 7
  /** May return an error message, which is then shown instead of `successMessage`. */
  onReply?: (reply: Reply) => string | undefined
}

export const failureDialog = (message?: string) =>
  errorDialog(message || 'Vui lòng thử lại!', 'Đã có lỗi xảy ra')

/** Returns a function that changes the status of a support request and then goes back to the list. */
export function useStatusAction() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const markSaved = useMarkSaved()

  return <Reply>({ call, successMessage, tabIndex, onReply }: StatusAction<Reply>) => {
    dispatch(toggleLoadingDetail(true))
    call().then(
      reply => {
        dispatch(toggleLoadingDetail(false))
        const failure = onReply?.(reply)
        if (!failure) markSaved()
        const leave = () => navigation.navigate('AppTab', { screen: 'SaleManager', params: { tabIndex } })
        showDialog(failure ? failureDialog(failure) : infoDialog(successMessage, leave))
      },
      error => {
        dispatch(toggleLoadingDetail(false))
        showDialog(failureDialog(toAppError(error).message))
      },
    )
  }
}
