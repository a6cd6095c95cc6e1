import { useEffect } from 'react'

/** While something is unsaved, the browser asks before it leaves or reloads the page. */
export function useUnloadQuestion(isUnsaved: boolean) {
  useEffect(() => {
    if (!isUnsaved) return
    const ask = (event: BeforeUnloadEvent) => event.preventDefault()
    window.addEventListener('beforeunload', ask)
    return () => window.removeEventListener('beforeunload', ask)
  }, [isUnsaved])
}
