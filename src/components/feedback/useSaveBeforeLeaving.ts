import { toAppError } from '#/api/createAppError'
import type { DialogDescriptor } from '#/components/dialogs/AppDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { useBeforeLeave } from '#/utils/useBeforeLeave'

type Storing = {
  /** Whether the server has everything. */
  isStored: () => boolean
  /** Ends when the server has everything, or with false if the user has been told what failed. */
  store: () => Promise<boolean>
  /** The busy layer of the screen. */
  isCovered: boolean
  cover: (isCovered: boolean) => void
  /** What tells of a failure. */
  failure: (message: string) => DialogDescriptor
}

/**
 * Whoever leaves the screen waits until the server has everything; if that fails, he may stay or leave without. What is
 * returned does the same for whatever else takes the screen's place.
 */
export function useLeaveOnceStored({ isStored, store, isCovered, cover, failure }: Storing) {
  const ask = useScreenDialog()

  const goOnceStored = (go: () => void) => {
    if (isStored()) return go()
    cover(true)
    store()
      .finally(() => cover(false))
      .then(
        hasSucceeded => hasSucceeded && go(),
        error =>
          ask({
            ...failure(toAppError(error).message),
            buttonCancel: { label: 'Không lưu', onPress: go },
          }),
      )
  }
  useBeforeLeave(leave => {
    if (isCovered || isStored()) return true
    goOnceStored(leave)
    return false
  })
  return goOnceStored
}
