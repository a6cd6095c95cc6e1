import { useIsFocused } from '@react-navigation/native'
import { type CSSProperties, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'

/**
 * Delay in milliseconds before a covered screen becomes inert. Making a screen inert is slow, so the new
 * screen is rendered first.
 */
const INERT_DELAY = 150

/** Wraps each screen of the stack, so that only the topmost one can have the keyboard focus. */
export function ScreenLayer({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused()
  const layer = useRef<HTMLDivElement>(null)
  const lastFocused = useRef<Element>(null)

  const [isInert, setIsInert] = useState(false)
  if (isFocused && isInert) setIsInert(false)
  useEffect(() => {
    if (isFocused) return
    const timer = setTimeout(() => setIsInert(true), INERT_DELAY)
    return () => clearTimeout(timer)
  }, [isFocused])

  useLayoutEffect(() => {
    const screen = layer.current
    if (!screen || !isFocused) return
    if (!screen.contains(document.activeElement)) {
      const target =
        lastFocused.current instanceof HTMLElement && lastFocused.current.isConnected
          ? lastFocused.current
          : screen
      target.focus({ preventScroll: true })
    }
    return () => {
      lastFocused.current = screen.contains(document.activeElement) ? document.activeElement : null
    }
  }, [isFocused])

  return (
    <div inert={!isFocused && isInert} ref={layer} style={style} tabIndex={-1}>
      {children}
    </div>
  )
}

const style: CSSProperties = {
  display: 'flex',
  flex: 1,
  flexDirection: 'column',
  minHeight: 0,
  outline: 'none',
}
