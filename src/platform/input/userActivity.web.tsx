import { type ReactNode, useEffect, useEffectEvent } from 'react'

const eventTypes = ['pointerdown', 'keydown', 'wheel'] as const

/** Calls `onActivity` when the user clicks, presses a key or turns the mouse wheel. */
export function UserActivity({ onActivity, children }: { onActivity: () => void; children: ReactNode }) {
  const notice = useEffectEvent(onActivity)
  useEffect(() => {
    const listener = () => notice()
    for (const type of eventTypes) window.addEventListener(type, listener, { capture: true, passive: true })
    // Events in an iframe don't reach this page, so check regularly whether the user has just clicked or
    // pressed a key there.
    const watch = setInterval(() => {
      if (document.activeElement instanceof HTMLIFrameElement && navigator.userActivation.isActive) notice()
    }, 500)
    return () => {
      clearInterval(watch)
      for (const type of eventTypes) window.removeEventListener(type, listener, { capture: true })
    }
  }, [])
  return children
}
