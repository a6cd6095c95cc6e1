import { AppState } from 'react-native'

export type AppActivity = 'active' | 'background'

/** Tells each time the application comes to the front or leaves it. */
export function onAppState(listener: (state: AppActivity) => void): () => void {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active' || state === 'background') listener(state)
  })
  return () => subscription.remove()
}
