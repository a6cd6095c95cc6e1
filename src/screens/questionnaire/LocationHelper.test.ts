/*
 * Tests how `LocationHelper` turns EXIF fractions into signed decimal degrees, and when it gives
 * up and returns empty coordinates.
 */
import { expect, test } from 'vitest'
import { LocationHelper } from './LocationHelper'

const coordinateOf = (GPSLatitude: string | undefined, GPSLatitudeRef: string, GPSLongitude?: string) =>
  LocationHelper.getLocationCoordinate({
    exif: { GPSLatitude, GPSLatitudeRef, GPSLongitude, GPSLongitudeRef: 'E' },
  })

test('converts degrees, minutes and seconds to decimal degrees, negative in the south', () => {
  // 21 + 1/60 + 45/3600 is about 21.029167.
  expect(coordinateOf('21/1,1/1,45/1', 'N', '105/1,51/1,2/1')).toEqual({
    lat: expect.closeTo(21.029166, 5),
    lng: expect.closeTo(105.850555, 5),
  })
  expect(coordinateOf('33/1,52/1,4/1', 'S', '105/1,51/1,2/1')).toMatchObject({
    lat: expect.closeTo(-33.867777, 5),
  })
})

// A missing part, a text that isn't a number and 0/0 all become NaN. NaN and 0 are both falsy, so
// one bad coordinate empties both.
test.each([
  ['21/1,1/1', '105/1,51/1,2/1'],
  ['x,1/1,45/1', '105/1,51/1,2/1'],
  ['0/1,0/1,0/1', '105/1,51/1,2/1'],
  ['0/0,0/0,0/0', '105/1,51/1,2/1'],
  ['21/1,1/1,45/1', undefined],
  [undefined, '105/1,51/1,2/1'],
])('returns no coordinates for latitude %s and longitude %s', (latitude, longitude) => {
  expect(coordinateOf(latitude, 'N', longitude)).toEqual({ lat: '', lng: '' })
})
