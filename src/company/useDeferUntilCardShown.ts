import { startTransition, useEffect, useState } from 'react'

/** The rest of the screen is rendered this many milliseconds after the first card. */
const DELAY = 50

/**
 * Returns true shortly after a company's first card has been shown. Render less important content only then,
 * so that the card appears sooner.
 */
export function useDeferUntilCardShown(hasBegun = true, isLoading = false) {
  const [isOver, setIsOver] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `isLoading` restarts the delay
  useEffect(() => {
    if (!hasBegun) return
    const timer = setTimeout(() => startTransition(() => setIsOver(true)), DELAY)
    return () => clearTimeout(timer)
  }, [hasBegun, isLoading])
  return isOver
}
