import { useEffect, useRef } from 'react'

/** Returns a function that checks whether the component is still mounted, for example after an `await`. */
export function useIsMounted() {
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  return () => isOpen.current
}
