import type { ReactNode } from 'react'

/**
 * In the browser, this component keeps the keyboard focus out of covered screens. Android does that itself.
 */
export function ScreenLayer({ children }: { children: ReactNode }) {
  return children
}
