import { startTransition, useEffect, useState } from 'react'

/** Milliseconds. */
const HEAD_START = 50

/**
 * Turns true a moment after a company's card has come into sight, for all that would only hold the card up. A record
 * that arrives within that moment begins it anew; nothing waits for one that takes longer.
 */
export function useAfterHeadStart(hasBegun = true, isLoading = false) {
  const [isOver, setIsOver] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record's arrival begins the time anew
  useEffect(() => {
    if (!hasBegun) return
    const timer = setTimeout(() => startTransition(() => setIsOver(true)), HEAD_START)
    return () => clearTimeout(timer)
  }, [hasBegun, isLoading])
  return isOver
}
