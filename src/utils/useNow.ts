import { useEffect, useState } from 'react'

/** The time, for what a screen shows differently once a moment has passed; anew every `interval` milliseconds. */
export function useNow(interval = 30_000) {
  const [now, setNow] = useState(() => new Date())
  useEffect(() => {
    const timer = setInterval(() => setNow(new Date()), interval)
    return () => clearInterval(timer)
  }, [interval])
  return now
}
