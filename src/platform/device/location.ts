import { reverseGeocodeAsync } from 'expo-location'
// biome-ignore lint/correctness/useReactNativePlatformComponents: this is the Android side
import { PermissionsAndroid } from 'react-native'

const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION, ACCESS_MEDIA_LOCATION } = PermissionsAndroid.PERMISSIONS

/**
 * Asks for what photographs need to tell where they were taken: without it the camera leaves the place out, the
 * gallery hides it, and no address is found for it. Whoever refuses still gets the photographs.
 */
export async function askForPlaces() {
  await PermissionsAndroid.requestMultiple([
    ACCESS_FINE_LOCATION,
    ACCESS_COARSE_LOCATION,
    ACCESS_MEDIA_LOCATION,
  ])
}

/** The addresses at a position in degrees, the nearest first. */
export async function addressesAt(latitude: number, longitude: number): Promise<string[]> {
  const places = await reverseGeocodeAsync({ latitude, longitude })
  return places.flatMap(({ formattedAddress }) => formattedAddress ?? [])
}
