import { expect, test } from 'vitest'
import { readExif } from './exif'

/**
 * Creates the first bytes of a JPEG photo taken at 21°1'45" N, 105°51'2" E. `isLittle` selects little-endian
 * byte order.
 */
function photograph(isLittle: boolean) {
  const bytes = new Uint8Array(220)
  const view = new DataView(bytes.buffer)
  // The photo starts with an APP0 segment, so that `readExif` must skip it to find the Exif segment.
  view.setUint32(0, 0xffd8ffe0)
  view.setUint16(4, 4)
  view.setUint16(8, 0xffe1)
  view.setUint16(10, 208)
  view.setUint32(12, 0x45786966)

  const tiff = 18
  const short = (at: number, value: number) => view.setUint16(tiff + at, value, isLittle)
  const long = (at: number, value: number) => view.setUint32(tiff + at, value, isLittle)
  const text = (at: number, letters: string) => bytes.set(new TextEncoder().encode(letters), tiff + at)
  const entry = (at: number, tag: number, kind: number, length: number, value?: number) => {
    short(at, tag)
    short(at + 2, kind)
    long(at + 4, length)
    if (value) long(at + 8, value)
  }
  const fractions = (at: number, values: number[]) =>
    values.forEach((value, index) => {
      long(at + 8 * index, value)
      long(at + 8 * index + 4, 1)
    })

  text(0, isLittle ? 'II' : 'MM')
  short(2, 42)
  long(4, 8)
  short(8, 2)
  entry(10, 0x0132, 2, 20, 40)
  entry(22, 0x8825, 4, 1, 60)
  text(40, '2026:12:26 09:05:00')
  short(60, 4)
  entry(62, 1, 2, 2)
  text(70, 'N')
  entry(74, 2, 5, 3, 120)
  entry(86, 3, 2, 2)
  text(94, 'E')
  entry(98, 4, 5, 3, 144)
  fractions(120, [21, 1, 45])
  fractions(144, [105, 51, 2])
  return bytes
}

test.each([true, false])('reads date and location from a photo (little-endian: %s)', isLittle => {
  expect(readExif(photograph(isLittle))).toEqual({
    DateTime: '2026:12:26 09:05:00',
    GPSLatitude: '21/1,1/1,45/1',
    GPSLatitudeRef: 'N',
    GPSLongitude: '105/1,51/1,2/1',
    GPSLongitudeRef: 'E',
  })
})

test.each([
  ['a photo that is cut off', photograph(true).subarray(0, 100)],
  ['a document', new TextEncoder().encode('%PDF-1.4')],
  ['an empty file', new Uint8Array()],
])('returns nothing for %s', (_, bytes) => {
  expect(readExif(bytes)).toEqual({})
})

test('ignores a location with more than three fractions', () => {
  const bytes = photograph(false)
  new DataView(bytes.buffer).setUint32(18 + 74 + 4, 6)
  expect(readExif(bytes).GPSLatitude).toBeUndefined()
})
