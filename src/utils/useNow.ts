import { useEffect, useState } from 'react'
import { dayjs } from '#/utils/dates'

type Options = {
  /** The time is no longer updated after `end`. */
  end?: number
  /** If "day", the time is only updated when the day has changed. */
  unit?: 'day'
}

/** Returns the current time, updated every `interval` milliseconds. */
export function useNow(interval = 30_000, { end = Number.POSITIVE_INFINITY, unit }: Options = {}) {
  const [now, setNow] = useState(() => new Date())
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    // Update when the time is a multiple of `interval`, so that all clocks change together.
    const wait = () => {
      if (Date.now() < end) timer = setTimeout(tick, interval - (Date.now() % interval))
    }
    const tick = () => {
      setNow(old => (dayjs().isSame(old, unit) ? old : new Date()))
      wait()
    }
    wait()
    return () => clearTimeout(timer)
  }, [interval, end, unit])
  return now
}
