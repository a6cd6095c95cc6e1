import type { AppError } from '#/api/appError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useSave } from '#/components/feedback/useSave'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useIsOpen } from '#/utils/useIsMounted'
import { setAccount } from './saleFlowSlice'
import type { OnboardingAccount, StoredId } from './saleFlowTypes'

type Answer = OnboardingAccount | null | undefined

type FileCall = {
  /** Answers with the opening file that takes the place of the held one, if any does. */
  call: (id: StoredId) => Promise<Answer>
  onDone?: (answer: Answer) => void
  /** Takes the place of the error dialog. */
  onFailed?: (error: AppError) => void
}

/** A save of the opening file. When its view has gone, neither answer nor failure reaches the next customer's. */
export function useFileCall() {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  const id = useAppSelector(state => state.saleFlowState.account.id)
  const isOpen = useIsOpen()

  const callForFile = ({ call, onDone, onFailed }: FileCall) =>
    save({
      call: () => call(id),
      next: answer => {
        if (!isOpen()) return
        if (answer) dispatch(setAccount(answer))
        onDone?.(answer)
      },
      failure: (message, error) => {
        if (!isOpen()) return
        if (onFailed) onFailed(error)
        else showDialog(errorDialog(message))
      },
    })
  return { busy, callForFile }
}
