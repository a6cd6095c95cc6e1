import { Linking } from 'react-native'

/** Hands an address to the application that the device has for it. */
export async function openAddress(address: string): Promise<boolean> {
  try {
    await Linking.openURL(address)
    return true
  } catch {
    return false
  }
}
