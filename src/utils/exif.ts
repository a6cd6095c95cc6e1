/** Date and location of a photo. The fields have the same names as in the Exif standard. */
export type Exif = {
  DateTime?: string
  /** Degrees, minutes and seconds as fractions: "21/1,1/1,45/1". */
  GPSLatitude?: string
  GPSLatitudeRef?: string
  GPSLongitude?: string
  GPSLongitudeRef?: string
}

const APP1 = 0xffe1
const ASCII = 2
const RATIONAL = 5
const GPS_DIRECTORY = 0x8825
const LONGEST_TEXT = 64

const mainTags = new Map<number, keyof Exif>([[0x0132, 'DateTime']])
const placeTags = new Map<number, keyof Exif>([
  [1, 'GPSLatitudeRef'],
  [2, 'GPSLatitude'],
  [3, 'GPSLongitudeRef'],
  [4, 'GPSLongitude'],
])

/** Number of bytes to read from the start of a file, so that the Exif data is included. */
export const EXIF_BYTES = 160 * 1024

/** Reads the Exif data from the start of a JPEG. Returns an empty object if the data can't be read. */
export function readExif(start: Uint8Array): Exif {
  try {
    const view = new DataView(start.buffer, start.byteOffset, start.byteLength)
    const segment = findSegment(view)
    return segment ? readTiff(segment) : {}
  } catch {
    return {}
  }
}

function findSegment(view: DataView): DataView | undefined {
  if (view.getUint16(0) !== 0xffd8) return undefined
  // Bytes 2 and 3 of a JPEG segment contain its length, which doesn't include bytes 0 and 1.
  for (let at = 2; view.getUint8(at) === 0xff; at += 2 + view.getUint16(at + 2)) {
    const isExif = view.getUint16(at) === APP1 && view.getUint32(at + 4) === 0x45786966
    if (isExif) return new DataView(view.buffer, view.byteOffset + at + 10, view.byteLength - at - 10)
  }
  return undefined
}

function readTiff(tiff: DataView): Exif {
  const isLittle = tiff.getUint16(0) === 0x4949
  const short = (at: number) => tiff.getUint16(at, isLittle)
  const long = (at: number) => tiff.getUint32(at, isLittle)
  const exif: Exif = {}

  /** Returns the offset of the first entry with this tag in an Exif directory. */
  const find = (directory: number, tag: number) => {
    const end = directory + 2 + 12 * short(directory)
    for (let entry = directory + 2; entry < end; entry += 12) {
      if (short(entry) === tag) return entry
    }
    return undefined
  }
  const readValue = (entry: number) => {
    const length = long(entry + 4)
    const at = long(entry + 8)
    if (short(entry + 2) === RATIONAL && length === 3) {
      return [at, at + 8, at + 16].map(part => `${long(part)}/${long(part + 4)}`).join()
    }
    if (short(entry + 2) !== ASCII || length > LONGEST_TEXT) return undefined
    const start = length > 4 ? at : entry + 8
    const letters = Array.from({ length: length - 1 }, (_, index) => tiff.getUint8(start + index))
    return String.fromCharCode(...letters)
  }
  const readDirectory = (directory: number, names: Map<number, keyof Exif>) => {
    for (const [tag, name] of names) {
      const entry = find(directory, tag)
      if (entry) exif[name] = readValue(entry)
    }
  }

  readDirectory(long(4), mainTags)
  const place = find(long(4), GPS_DIRECTORY)
  if (place) readDirectory(long(place + 8), placeTags)
  return exif
}
