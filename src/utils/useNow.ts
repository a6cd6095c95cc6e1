import { useEffect, useState } from 'react'

/** The time, for what a screen shows differently once a moment has passed; anew every `interval` milliseconds. */
export function useNow(interval = 30_000) {
  const [now, setNow] = useState(() => new Date())
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    // On the full second, so that the clocks of a screen go together.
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
