import { type EffectCallback, useEffect, useEffectEvent } from 'react'

/** Runs an effect when the component mounts, and its clean-up when it unmounts. */
export function useEffectOnce(effect: EffectCallback) {
  const run = useEffectEvent(effect)
  useEffect(() => run(), [])
}
