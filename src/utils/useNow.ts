import { useEffect, useState } from 'react'

/** Returns the current time, updated every `interval` milliseconds, until the time `end`. */
export function useNow(interval = 30_000, end = Number.POSITIVE_INFINITY) {
  const [now, setNow] = useState(() => new Date())
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    // Update when the time is a multiple of `interval`, so that all clocks change together.
    const wait = () => {
      if (Date.now() < end) timer = setTimeout(tick, interval - (Date.now() % interval))
    }
    const tick = () => {
      setNow(new Date())
      wait()
    }
    wait()
    return () => clearTimeout(timer)
  }, [interval, end])
  return now
}
