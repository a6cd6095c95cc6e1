import NetInfo from '@react-native-community/netinfo'

/** `type` is the type of connection, such as "wifi" or "vpn". */
export type Network = { isOnline: boolean; type: string }

export async function getNetwork(): Promise<Network> {
  const { isConnected, type } = await NetInfo.fetch()
  // If `isConnected` is null, the device counts as online.
  return { isOnline: isConnected !== false, type }
}
