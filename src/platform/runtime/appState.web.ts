import type { AppActivity } from './appState'

/** Calls the listener when the web page becomes visible or hidden. */
export function onAppState(listener: (state: AppActivity) => void): () => void {
  const onChange = () => listener(document.visibilityState === 'visible' ? 'active' : 'background')
  document.addEventListener('visibilitychange', onChange)
  return () => document.removeEventListener('visibilitychange', onChange)
}
