import { type ReactNode, useEffect, useEffectEvent } from 'react'

const signs = ['pointerdown', 'keydown', 'wheel'] as const

/** Tells of every press, key and turn of the wheel on the page, and of presses and keys in its frames. */
export function UserActivity({ onActivity, children }: { onActivity: () => void; children: ReactNode }) {
  const notice = useEffectEvent(onActivity)
  useEffect(() => {
    const listener = () => notice()
    for (const sign of signs) window.addEventListener(sign, listener, { capture: true, passive: true })
    // A frame keeps its events, but the browser counts the page around it as used for some seconds after each.
    const watch = setInterval(() => {
      if (document.activeElement instanceof HTMLIFrameElement && navigator.userActivation.isActive) notice()
    }, 500)
    return () => {
      clearInterval(watch)
      for (const sign of signs) window.removeEventListener(sign, listener, { capture: true })
    }
  }, [])
  return children
}
