import { toAppError } from '#/api/createAppError'
import type { DialogDescriptor } from '#/components/dialogs/AppDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { useBeforeLeave } from '#/utils/useBeforeLeave'

type Options = {
  /** Returns whether all changes have been saved on the server. */
  isSaved: () => boolean
  /** Resolves to true after saving, or to false after showing its own error message. */
  save: () => Promise<boolean>
  /** Whether the screen shows its loading layer. */
  isLoading: boolean
  setIsLoading: (isLoading: boolean) => void
  /** Returns the error dialog for a failed save. */
  createErrorDialog: (message: string) => DialogDescriptor
}

/** Saves the changes when the user leaves the screen. Shows a dialog only if that fails. */
export function useSaveBeforeLeaving({ isSaved, save, isLoading, setIsLoading, createErrorDialog }: Options) {
  const ask = useScreenDialog()

  const runAfterSaving = (go: () => void) => {
    if (isSaved()) return go()
    setIsLoading(true)
    save()
      .finally(() => setIsLoading(false))
      .then(
        hasSucceeded => hasSucceeded && go(),
        error =>
          ask({
            ...createErrorDialog(toAppError(error).message),
            buttonCancel: { label: 'Không lưu', onPress: go },
          }),
      )
  }
  useBeforeLeave(leave => {
    if (isLoading || isSaved()) return true
    runAfterSaving(leave)
    return false
  })
  return runAfterSaving
}
