import { useEffect, useEffectEvent } from 'react'
import type { Scope } from './scope'

/**
 * Asks for figures once the filter has begun, and again when one of the choices that they depend on is another, or
 * made anew.
 */
export function useFigures({ branchLv2 }: Scope, ask: () => void, choices: readonly unknown[]) {
  const onChoice = useEffectEvent(() => {
    if (branchLv2 !== undefined) ask()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the choices are read where the figures are asked for
  useEffect(() => onChoice(), choices)
}
