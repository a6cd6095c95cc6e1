import { useState } from 'react'

/** State of our own that starts anew whenever the owner hands over another object. */
export function useHandedOver<Source, T>(source: Source, start: (source: Source) => T) {
  const [held, setHeld] = useState(() => ({ source, value: start(source) }))
  if (held.source !== source) setHeld({ source, value: start(source) })
  return [held.value, (value: T) => setHeld({ source, value })] as const
}
