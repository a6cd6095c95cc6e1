import { Linking } from 'react-native'

/** Opens a URL with the app that the device uses for it. Resolves to false if that fails. */
export async function openAddress(address: string): Promise<boolean> {
  try {
    await Linking.openURL(address)
    return true
  } catch {
    return false
  }
}
