import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

/** Adds a handler for the back key. Handlers run from newest to oldest, until one returns true. */
export function onBackKey(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
  return () => subscription.remove()
}

export function useBackKey(handler: () => boolean) {
  const onPress = useEffectEvent(handler)
  useEffect(() => onBackKey(() => onPress()), [])
}
