import type { AppActivity } from './appState'

/** Tells each time the page comes to the front or leaves it. */
export function onAppState(listener: (state: AppActivity) => void): () => void {
  const onChange = () => listener(document.visibilityState === 'visible' ? 'active' : 'background')
  document.addEventListener('visibilitychange', onChange)
  return () => document.removeEventListener('visibilitychange', onChange)
}
