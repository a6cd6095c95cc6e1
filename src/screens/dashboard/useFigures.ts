import { useEffect, useEffectEvent } from 'react'

/** Asks for figures at first, and again when one of the choices that they depend on is another, or made anew. */
export function useFigures(ask: () => void, choices: readonly unknown[]) {
  const onChoice = useEffectEvent(ask)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the choices are read where the figures are asked for
  useEffect(() => onChoice(), choices)
}
