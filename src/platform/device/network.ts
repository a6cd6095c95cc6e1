import NetInfo from '@react-native-community/netinfo'

/** `type` is the type of connection, such as "wifi" or "vpn". */
export type Network = { isOnline: boolean; type: string }

export async function getNetwork(): Promise<Network> {
  const { isConnected, type } = await NetInfo.fetch()
  // `isConnected` can be null if the state isn't known. The device then counts as online.
  return { isOnline: isConnected !== false, type }
}
