import NetInfo from '@react-native-community/netinfo'

/** `type` is the kind of connection, such as "wifi" or "vpn". */
export type Network = { isOnline: boolean; type: string }

export async function getNetwork(): Promise<Network> {
  const { isConnected, type } = await NetInfo.fetch()
  // The state is unknown for a moment at the start; only a plain no means offline.
  return { isOnline: isConnected !== false, type }
}
