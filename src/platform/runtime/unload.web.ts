import { useEffect } from 'react'
import { unsavedFields } from '#/utils/unsavedFields'

let isOpeningApp = false

function ask(event: BeforeUnloadEvent) {
  if (isOpeningApp) return
  event.preventDefault()
  // Chrome before version 119 only asks if `returnValue` is set.
  event.returnValue = true
}

/**
 * While there are unsaved changes, the browser asks for confirmation before closing or reloading the page.
 */
export function useConfirmUnload(isUnsaved: boolean) {
  useEffect(() => {
    if (!isUnsaved) return
    // Each call needs its own listener, because browsers ignore a listener that is already registered. The
    // listener is an object, because the React Compiler would make all calls share one function.
    const listener = { handleEvent: ask }
    window.addEventListener('beforeunload', listener)
    return () => window.removeEventListener('beforeunload', listener)
  }, [isUnsaved])
}

/** Listener for `beforeunload` that asks for confirmation if the user has typed text and not saved it. */
export function confirmUnsavedText(event: BeforeUnloadEvent) {
  if (unsavedFields.size > 0) ask(event)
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
