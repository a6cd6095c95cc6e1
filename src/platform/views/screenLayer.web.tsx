import { useIsFocused } from '@react-navigation/native'
import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react'

/**
 * Stands around each screen of the stack. The keyboard goes along to a screen that opens above and comes back
 * to where it was; a covered screen is out of its reach, though it still shows behind a dialog.
 */
export function ScreenLayer({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused()
  const layer = useRef<HTMLDivElement>(null)
  const leftAt = useRef<Element>(null)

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
    <div inert={!isFocused} ref={layer} style={style} tabIndex={-1}>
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
