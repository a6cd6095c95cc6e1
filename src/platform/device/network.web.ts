import type { Network } from './network'

export async function getNetwork(): Promise<Network> {
  // A browser does not tell what kind of connection it has.
  return { isOnline: navigator.onLine, type: 'unknown' }
}
