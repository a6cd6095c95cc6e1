import { useIsFocused } from '@react-navigation/native'
import { type CSSProperties, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'

/** Milliseconds. Taking a screen out of reach styles all of it anew, so the one above is drawn first. */
const LEAVING = 150

/**
 * Stands around each screen of the stack. The keyboard goes along to a screen that opens above and comes back
 * to where it was; a covered screen is out of its reach, though it still shows behind a dialog.
 */
export function ScreenLayer({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused()
  const layer = useRef<HTMLDivElement>(null)
  const leftAt = useRef<Element>(null)

  const [isLeft, setIsLeft] = useState(false)
  if (isFocused && isLeft) setIsLeft(false)
  useEffect(() => {
    if (isFocused) return
    const timer = setTimeout(() => setIsLeft(true), LEAVING)
    return () => clearTimeout(timer)
  }, [isFocused])

  useLayoutEffect(() => {
    const screen = layer.current
    if (!screen || !isFocused) return
    if (!screen.contains(document.activeElement)) {
      const target =
        leftAt.current instanceof HTMLElement && leftAt.current.isConnected ? leftAt.current : screen
      target.focus({ preventScroll: true })
    }
    return () => {
      leftAt.current = screen.contains(document.activeElement) ? document.activeElement : null
    }
  }, [isFocused])

  return (
    <div inert={!isFocused && isLeft} ref={layer} style={style} tabIndex={-1}>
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
