import { useEffect, useRef } from 'react'

/** Tells in a late answer whether the screen that asked is still there. */
export function useIsOpen() {
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  return () => isOpen.current
}
