import { useEffect, useState } from 'react'

/** Returns the current time, updated every `interval` milliseconds. */
export function useNow(interval = 30_000) {
  const [now, setNow] = useState(() => new Date())
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    // Update when the time is a multiple of `interval`, so that all clocks change together.
    const wait = () => {
      timer = setTimeout(tick, interval - (Date.now() % interval))
    }
    const tick = () => {
      setNow(new Date())
      wait()
    }
    wait()
    return () => clearTimeout(timer)
  }, [interval])
  return now
}
