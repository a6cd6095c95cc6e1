import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

/** The newest handler is asked first; one that answers true has used the key. */
export function onBackKey(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
  return () => subscription.remove()
}

export function useBackKey(handler: () => boolean) {
  const onPress = useEffectEvent(handler)
  useEffect(() => onBackKey(() => onPress()), [])
}
