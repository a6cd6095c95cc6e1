import type { ReactNode } from 'react'

/** Covered screens are out of reach here by themselves. */
export function ScreenLayer({ children }: { children: ReactNode }) {
  return children
}
