import { useState } from 'react'

/** Local state that is initialised from a prop, and reset whenever the prop changes to another object. */
export function useStateFromProp<Source, T>(source: Source, initialise: (source: Source) => T) {
  const [current, setCurrent] = useState(() => ({ source, value: initialise(source) }))
  if (current.source !== source) setCurrent({ source, value: initialise(source) })
  return [current.value, (value: T) => setCurrent({ source, value })] as const
}
