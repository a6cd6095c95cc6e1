import { AppState } from 'react-native'

export type AppActivity = 'active' | 'background'

/** Calls the listener when the app moves to the foreground or the background. */
export function onAppState(listener: (state: AppActivity) => void): () => void {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active' || state === 'background') listener(state)
  })
  return () => subscription.remove()
}
