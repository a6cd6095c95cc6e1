import { AppState } from 'react-native'

/** Calls the listener when the app returns to the foreground. */
export function onAppActive(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') listener()
  })
  return () => subscription.remove()
}
