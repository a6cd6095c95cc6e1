import { useSyncExternalStore } from 'react'
import type { Network } from './network'

// A browser does not tell what kind of connection it has.
const currentNetwork = (): Network => ({ isOnline: navigator.onLine, type: 'unknown' })

export async function getNetwork(): Promise<Network> {
  return currentNetwork()
}

export function onNetworkChange(listener: (network: Network) => void): () => void {
  const onChange = () => listener(currentNetwork())
  window.addEventListener('online', onChange)
  window.addEventListener('offline', onChange)
  return () => {
    window.removeEventListener('online', onChange)
    window.removeEventListener('offline', onChange)
  }
}

export function useIsOnline(): boolean {
  return useSyncExternalStore(onNetworkChange, () => navigator.onLine)
}
