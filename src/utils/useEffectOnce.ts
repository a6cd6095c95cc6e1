import { type EffectCallback, useEffect, useEffectEvent } from 'react'

/** Runs the effect when the component is first shown, and its clean-up when the component goes. */
export function useEffectOnce(effect: EffectCallback) {
  const run = useEffectEvent(effect)
  useEffect(() => run(), [])
}
