import { useEffect, useRef } from 'react'
import { shallowEqual } from 'react-redux'
import type { Scope } from './scope'

/**
 * Asks for figures once the filter has begun, and again when one of the choices that they depend on is another, or
 * made anew.
 */
export function useFigures({ branchLv2 }: Scope, ask: () => void, choices: readonly unknown[]) {
  const asked = useRef<readonly unknown[]>([])
  useEffect(() => {
    if (branchLv2 === undefined || shallowEqual(asked.current, choices)) return
    asked.current = choices
    ask()
  })
}
