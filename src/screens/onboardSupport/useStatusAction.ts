import { toAppError } from '#/api/createAppError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { useAppDispatch } from '#/store/hooks'
import { useAppNavigation } from '#/utils/navigation'
import { toggleLoadingDetail } from './onboardSupportSlice'

type StatusAction<Reply> = {
  call: () => Promise<Reply>
  done: string
  /** The list of the sale management that follows: the RM's or the manager's. */
  tabIndex: 6 | 7
  /** Takes the reply; a text that it gives back tells why the request stays open nonetheless. */
  onReply?: (reply: Reply) => string | undefined
}

export const tellFailure = (message?: string) =>
  errorDialog(message || 'Vui lòng thử lại!', 'Đã có lỗi xảy ra')

/** Changes the status of the open request, which is covered meanwhile and left after a success. */
export function useStatusAction() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()

  return <Reply>({ call, done, tabIndex, onReply }: StatusAction<Reply>) => {
    dispatch(toggleLoadingDetail(true))
    call().then(
      reply => {
        dispatch(toggleLoadingDetail(false))
        const failure = onReply?.(reply)
        const leave = () => navigation.navigate('AppTab', { screen: 'SaleManager', params: { tabIndex } })
        showDialog(failure ? tellFailure(failure) : infoDialog(done, leave))
      },
      error => {
        dispatch(toggleLoadingDetail(false))
        showDialog(tellFailure(toAppError(error).message))
      },
    )
  }
}
