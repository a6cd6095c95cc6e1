/** What a camera has written into a photograph about its time and place, in the words of the standard. */
export type Exif = {
  DateTime?: string
  /** Degrees, minutes and seconds, each a fraction: "21/1,1/1,45/1" */
  GPSLatitude?: string
  GPSLatitudeRef?: string
  GPSLongitude?: string
  GPSLongitudeRef?: string
}

const APP1 = 0xffe1
const ASCII = 2
const RATIONAL = 5
const GPS_DIRECTORY = 0x8825

const mainTags = new Map<number, keyof Exif>([[0x0132, 'DateTime']])
const placeTags = new Map<number, keyof Exif>([
  [1, 'GPSLatitudeRef'],
  [2, 'GPSLatitude'],
  [3, 'GPSLongitudeRef'],
  [4, 'GPSLongitude'],
])

/** How much of a file has to be read: cameras write into one of its first segments, which end after 64 KB. */
export const EXIF_REACH = 160 * 1024

/** Reads the beginning of a JPEG; other files, and damaged ones, tell nothing. */
export function exifOf(start: Uint8Array): Exif {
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
  // Each segment tells its length, which counts from there.
  for (let at = 2; view.getUint8(at) === 0xff; at += 2 + view.getUint16(at + 2)) {
    const isExif = view.getUint16(at) === APP1 && view.getUint32(at + 4) === 0x45786966
    if (isExif) return new DataView(view.buffer, view.byteOffset + at + 10, view.byteLength - at - 10)
  }
  return undefined
}

function readTiff(tiff: DataView): Exif {
  const isLittle = tiff.getUint16(0) === 0x4949
  const long = (at: number) => tiff.getUint32(at, isLittle)
  const exif: Exif = {}

  const readDirectory = (directory: number, names: Map<number, keyof Exif>) => {
    const count = tiff.getUint16(directory, isLittle)
    for (let entry = directory + 2; entry < directory + 2 + 12 * count; entry += 12) {
      const tag = tiff.getUint16(entry, isLittle)
      const kind = tiff.getUint16(entry + 2, isLittle)
      const length = long(entry + 4)
      const name = names.get(tag)
      if (name && kind === ASCII) {
        const at = length > 4 ? long(entry + 8) : entry + 8
        const letters = Array.from({ length: length - 1 }, (_, index) => tiff.getUint8(at + index))
        exif[name] = String.fromCharCode(...letters)
      } else if (name && kind === RATIONAL) {
        const at = long(entry + 8)
        const fractions = Array.from(
          { length },
          (_, index) => `${long(at + 8 * index)}/${long(at + 8 * index + 4)}`,
        )
        exif[name] = fractions.join()
      } else if (tag === GPS_DIRECTORY && names === mainTags) {
        readDirectory(long(entry + 8), placeTags)
      }
    }
  }
  readDirectory(long(4), mainTags)
  return exif
}
