import type { ReactNode } from 'react'

/**
 * Does nothing on Android. In the browser, it keeps the keyboard focus out of screens behind the current one.
 */
export function ScreenLayer({ children }: { children: ReactNode }) {
  return children
}
