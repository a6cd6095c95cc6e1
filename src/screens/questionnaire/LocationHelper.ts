import { addressesAt } from '#/platform/device/location'
import type { Exif } from '#/utils/exif'

/** In degrees; both are empty where there is no position. */
type LocationCoordinate = { lat: number; lng: number } | { lat: ''; lng: '' }

const nowhere = { lat: '', lng: '' } as const

/** "45/1" as a number. */
const fraction = (text: string) => {
  const [above = '', below = '1'] = text.split('/')
  return Number.parseFloat(above) / Number.parseFloat(below)
}

/** Finds out where a photograph was taken. */
export const LocationHelper = {
  convertDMSToDD(degrees: number, minutes: number, seconds: number, direction?: string) {
    const decimal = degrees + minutes / 60 + seconds / 3600
    return direction === 'S' || direction === 'W' ? -decimal : decimal
  },

  getLocationCoordinate({ exif }: { exif?: Exif }): LocationCoordinate {
    const decimal = (text = '', direction?: string) => {
      const [degrees = Number.NaN, minutes = Number.NaN, seconds = Number.NaN] = text.split(',').map(fraction)
      return LocationHelper.convertDMSToDD(degrees, minutes, seconds, direction)
    }
    const lat = decimal(exif?.GPSLatitude, exif?.GPSLatitudeRef)
    const lng = decimal(exif?.GPSLongitude, exif?.GPSLongitudeRef)
    // Cameras without a signal write zeros.
    return lat && lng ? { lat, lng } : nowhere
  },

  /** The address where it was taken, or nothing if that can't be told. */
  async getStringLocation(picture: { exif?: Exif }): Promise<string> {
    const { lat, lng } = LocationHelper.getLocationCoordinate(picture)
    if (lat === '') return ''
    const [address = ''] = await addressesAt(lat, lng).catch(() => [])
    return address
  },
}
