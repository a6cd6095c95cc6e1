import type { Network } from './network'

export async function getNetwork(): Promise<Network> {
  // Most browsers don't reveal the type of connection.
  return { isOnline: navigator.onLine, type: 'unknown' }
}
