import NetInfo, { type NetInfoState, useNetInfo } from '@react-native-community/netinfo'

/** `type` is the kind of connection, such as "wifi" or "vpn". */
export type Network = { isOnline: boolean; type: string }

// The state is unknown for a moment at the start; only a plain no means offline.
const toNetwork = (state: NetInfoState): Network => ({
  isOnline: state.isConnected !== false,
  type: state.type,
})

export async function getNetwork(): Promise<Network> {
  return toNetwork(await NetInfo.fetch())
}

export function onNetworkChange(listener: (network: Network) => void): () => void {
  return NetInfo.addEventListener(state => listener(toNetwork(state)))
}

export function useIsOnline(): boolean {
  return toNetwork(useNetInfo()).isOnline
}
