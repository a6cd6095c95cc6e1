import { startTransition, useEffect, useState } from 'react'

/** In milliseconds. */
const DELAY = 50

/**
 * Returns true shortly after the first part of the screen has appeared. Loading the other parts earlier would
 * delay the first part.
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
