import { type ReactNode, useEffect, useEffectEvent } from 'react'

const eventTypes = ['pointerdown', 'keydown', 'wheel'] as const

/**
 * Calls `onActivity` for every click, key press and wheel movement on the page. In iframes, it only notices
 * clicks and key presses.
 */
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
