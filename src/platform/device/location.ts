import { reverseGeocodeAsync } from 'expo-location'
// biome-ignore lint/correctness/useReactNativePlatformComponents: this file is only used on Android
import { PermissionsAndroid } from 'react-native'

const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION, ACCESS_MEDIA_LOCATION } = PermissionsAndroid.PERMISSIONS

/**
 * Requests the permissions needed to find out where photos were taken. If the user denies them, photos can
 * still be added, but have no location.
 */
export async function requestPhotoLocation() {
  await PermissionsAndroid.requestMultiple([
    ACCESS_FINE_LOCATION,
    ACCESS_COARSE_LOCATION,
    ACCESS_MEDIA_LOCATION,
  ])
}

/** Returns the street addresses found at a geographic position, or an empty array. */
export async function addressesAt(latitude: number, longitude: number): Promise<string[]> {
  const places = await reverseGeocodeAsync({ latitude, longitude })
  return places.flatMap(({ formattedAddress }) => formattedAddress ?? [])
}
