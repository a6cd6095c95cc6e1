import { deflateSync, gzipSync } from 'node:zlib'

/** Creates a chunk of a PNG file. PNG and gzip use the same checksum, so `gzipSync` calculates it. */
function chunk(kind: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(kind), data])
  const length = Buffer.alloc(4)
  length.writeUInt32BE(data.length)
  return Buffer.concat([length, body, gzipSync(body).subarray(-8, -4).reverse()])
}

/** Colours of the generated document: its paper, text, page header and stamp. */
const palette = Buffer.from('ffffff59637aeff2fec4273b', 'hex')

/** Creates a PNG that looks like a scanned document. `seed` varies the lines of text. */
export function documentImage(width: number, height: number, seed = 0) {
  const unit = width / 40
  const bottom = height / unit
  const colourAt = (column: number, line: number) => {
    if (line < 5) return line > 2 && line < 4 && column > 10 && column < 30 ? 1 : 2
    if (Math.abs(Math.hypot(column - 31, line - bottom + 7) - 4) < 0.4) return 3
    const end = 20 + ((Math.floor(line / 2) * 7 + seed * 5) % 17)
    return line % 2 < 0.7 && line < bottom - 3 && column > 3 && column < end ? 1 : 0
  }
  // Each row of pixels starts with the number of its PNG filter. 0 means no filter.
  const pixels = Buffer.alloc((width + 1) * height)
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) pixels[y * (width + 1) + x + 1] = colourAt(x / unit, y / unit)
  }
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0])
  header.writeUInt32BE(width)
  header.writeUInt32BE(height, 4)
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', header),
    chunk('PLTE', palette),
    chunk('IDAT', deflateSync(pixels)),
    chunk('IEND', Buffer.alloc(0)),
  ])
}
