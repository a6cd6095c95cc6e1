import { addressesAt } from '#/platform/device/location'
import type { Exif } from '#/utils/exif'

/** Coordinates in degrees. Both are empty if the photo has no location. */
type LocationCoordinate = { lat: number; lng: number } | { lat: ''; lng: '' }

const noLocation = { lat: '', lng: '' } as const

/** Parses a number that a photo's EXIF data stores as a fraction: "45/2" is 22.5. */
const parseFraction = (text: string) => {
  const [numerator = '', denominator = '1'] = text.split('/')
  return Number.parseFloat(numerator) / Number.parseFloat(denominator)
}

/** Reads the location of a photo from its EXIF data. */
export const LocationHelper = {
  convertDMSToDD(degrees: number, minutes: number, seconds: number, direction?: string) {
    const decimal = degrees + minutes / 60 + seconds / 3600
    return direction === 'S' || direction === 'W' ? -decimal : decimal
  },

  getLocationCoordinate({ exif }: { exif?: Exif }): LocationCoordinate {
    const decimal = (text = '', direction?: string) => {
      const [degrees = Number.NaN, minutes = Number.NaN, seconds = Number.NaN] = text
        .split(',')
        .map(parseFraction)
      return LocationHelper.convertDMSToDD(degrees, minutes, seconds, direction)
    }
    const lat = decimal(exif?.GPSLatitude, exif?.GPSLatitudeRef)
    const lng = decimal(exif?.GPSLongitude, exif?.GPSLongitudeRef)
    // Some cameras store zeros if they have no GPS signal.
    return lat && lng ? { lat, lng } : noLocation
  },

  /** Returns the address where the photo was taken, or an empty string if it is unknown. */
  async getStringLocation(picture: { exif?: Exif }): Promise<string> {
    const { lat, lng } = LocationHelper.getLocationCoordinate(picture)
    if (lat === '') return ''
    const [address = ''] = await addressesAt(lat, lng).catch(() => [])
    return address
  },
}
