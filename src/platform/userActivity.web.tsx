import { type ReactNode, useEffect, useEffectEvent } from 'react'

const signs = ['pointerdown', 'keydown', 'wheel'] as const

/** Tells of every press, key and turn of the wheel on the page. */
export function UserActivity({ onActivity, children }: { onActivity: () => void; children: ReactNode }) {
  const notice = useEffectEvent(onActivity)
  useEffect(() => {
    const listener = () => notice()
    for (const sign of signs) window.addEventListener(sign, listener, { capture: true, passive: true })
    return () => {
      for (const sign of signs) window.removeEventListener(sign, listener, { capture: true })
    }
  }, [])
  return children
}
