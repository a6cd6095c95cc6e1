import { useEffect } from 'react'
import { unsavedFields } from '#/utils/unsavedFields'

let isOpeningApp = false

/**
 * While there are unsaved changes, the browser asks for confirmation before closing or reloading the page.
 */
export function useConfirmUnload(isUnsaved: boolean) {
  useEffect(() => {
    if (!isUnsaved) return
    const ask = (event: BeforeUnloadEvent) => {
      if (!isOpeningApp) event.preventDefault()
    }
    window.addEventListener('beforeunload', ask)
    return () => window.removeEventListener('beforeunload', ask)
  }, [isUnsaved])
}

/** Listener for `beforeunload` that asks for confirmation if the user has typed text and not saved it. */
export function confirmUnsavedText(event: BeforeUnloadEvent) {
  if (unsavedFields.size > 0 && !isOpeningApp) event.preventDefault()
}

/** Opens an address such as "tel:". Browsers fire `beforeunload` for this, although the page stays open. */
export function openApp(address: string) {
  isOpeningApp = true
  try {
    window.open(address, '_self')
  } finally {
    isOpeningApp = false
  }
}
