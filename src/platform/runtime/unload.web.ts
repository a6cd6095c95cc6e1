import { useEffect } from 'react'

/**
 * While there are unsaved changes, the browser asks for confirmation before closing or reloading the page.
 */
export function useConfirmUnload(isUnsaved: boolean) {
  useEffect(() => {
    if (!isUnsaved) return
    const ask = (event: BeforeUnloadEvent) => event.preventDefault()
    window.addEventListener('beforeunload', ask)
    return () => window.removeEventListener('beforeunload', ask)
  }, [isUnsaved])
}
