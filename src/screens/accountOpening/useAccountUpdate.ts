import type { AppError } from '#/api/appError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useSave } from '#/components/feedback/useSave'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useIsMounted } from '#/utils/useIsMounted'
import { setAccount } from './saleFlowSlice'
import type { OnboardingAccount, StoredId } from './saleFlowTypes'

type UpdatedAccount = OnboardingAccount | null | undefined

type AccountUpdate = {
  /** Calls the server. The account in the response is saved in the store. */
  call: (id: StoredId) => Promise<UpdatedAccount>
  onDone?: (response: UpdatedAccount) => void
  /** Called instead of showing an error dialog. */
  onFailed?: (error: AppError) => void
}

/**
 * Saves changes to the account-opening request. If the screen has closed, the server's response is ignored:
 * the store may already hold another customer's data.
 */
export function useAccountUpdate() {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  const id = useAppSelector(state => state.saleFlowState.account.id)
  const isMounted = useIsMounted()

  const updateAccount = ({ call, onDone, onFailed }: AccountUpdate) =>
    save({
      call: () => call(id),
      next: response => {
        if (!isMounted()) return
        if (response) dispatch(setAccount(response))
        onDone?.(response)
      },
      onError: (message, error) => {
        if (!isMounted()) return
        if (onFailed) onFailed(error)
        else showDialog(errorDialog(message))
      },
    })
  return { busy, updateAccount }
}
