/*
 * Builds PDF, ZIP and Word files in memory. `pdf` assembles its objects as text and records where
 * each one starts, while `zip` collects the compressed files and their directory entries side by
 * side. `docx` only produces XML and hands it to `zip`, since a Word document is a ZIP archive.
 * The index at the end of a PDF or ZIP holds byte offsets, so whatever is written before it must
 * be counted exactly.
 */
import { gzipSync } from 'node:zlib'

/** Removes accents, because the built-in fonts of a PDF lack letters such as "ế". */
function toAscii(text: string) {
  // NFD splits "ế" into "e" and its marks, which the last step drops, but it leaves "đ" whole, so
  // that letter needs its own replacement. Brackets and backslashes go too, because they have a
  // meaning inside PDF strings.
  return text
    .replace(/đ/g, 'd')
    .replace(/Đ/g, 'D')
    .normalize('NFD')
    .replace(/[^ -~]|[()\\]/g, '')
}

/** Creates a PDF with one page. */
export function pdf(title: string, lines: string[]) {
  const write = (text: string, size: number) => `/F1 ${size} Tf (${toAscii(text)}) Tj T*`
  const text = `BT 50 780 Td 22 TL ${write(title, 16)} ${lines.map(line => write(line, 11)).join(' ')} ET`
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ]
  let file = '%PDF-1.4\n'
  const offsets = objects.map((object, index) => {
    // The length in characters equals the length in bytes only because `toAscii` leaves
    // single-byte characters. The first object starts at 9, right after the header line.
    const offset = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return `${String(offset).padStart(10, '0')} 00000 n \n`
  })
  const size = objects.length + 1
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}`
  return Buffer.from(
    `${file}${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`,
  )
}

/** Creates a ZIP archive of text files. */
export function zip(files: Record<string, string>) {
  const bodies: Buffer[] = []
  const entries: Buffer[] = []
  let offset = 0
  for (const [path, content] of Object.entries(files)) {
    const name = Buffer.from(path)
    // ZIP uses the same compression as gzip, but without gzip's 10-byte header and 8-byte trailer.
    const packed = gzipSync(content)
    const body = packed.subarray(10, -8)
    // The local header and the directory entry both contain these 26 bytes, so they are filled
    // once and written twice.
    const fields = Buffer.alloc(26)
    fields.writeUInt16LE(20, 0)
    fields.writeUInt16LE(0x0800, 2)
    fields.writeUInt16LE(8, 4)
    fields.writeUInt16LE(0x21, 8)
    // gzip's trailer holds the checksum and then the uncompressed size, in the byte order that ZIP
    // uses.
    packed.copy(fields, 10, packed.length - 8, packed.length - 4)
    fields.writeUInt32LE(body.length, 14)
    packed.copy(fields, 18, packed.length - 4)
    fields.writeUInt16LE(name.length, 22)
    bodies.push(Buffer.from('PK\x03\x04'), fields, name, body)

    const rest = Buffer.alloc(14)
    rest.writeUInt32LE(offset, 10)
    entries.push(Buffer.from('PK\x01\x02\x14\x00'), fields, rest, name)
    // A local header takes 30 bytes: the 4-byte signature plus `fields`.
    offset += 30 + name.length + body.length
  }
  const directory = Buffer.concat(entries)
  const end = Buffer.alloc(18)
  const count = Object.keys(files).length
  end.writeUInt16LE(count, 4)
  end.writeUInt16LE(count, 6)
  end.writeUInt32LE(directory.length, 8)
  // After the loop, `offset` is the total size of the bodies, which is where the directory starts.
  end.writeUInt32LE(offset, 12)
  return Buffer.concat([...bodies, directory, Buffer.from('PK\x05\x06'), end])
}

/** Creates a Word document with one paragraph per line. */
export function docx(lines: string[]) {
  const schemas = 'http://schemas.openxmlformats.org'
  const paragraphs = lines.map(line => `<w:p><w:r><w:t>${line}</w:t></w:r></w:p>`)
  return zip({
    '[Content_Types].xml': `<Types xmlns="${schemas}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/word/document.xml" ContentType="application/vnd.openxmlformats-officedocument.wordprocessingml.document.main+xml"/></Types>`,
    '_rels/.rels': `<Relationships xmlns="${schemas}/package/2006/relationships"><Relationship Id="rId1" Type="${schemas}/officeDocument/2006/relationships/officeDocument" Target="word/document.xml"/></Relationships>`,
    'word/document.xml': `<w:document xmlns:w="${schemas}/wordprocessingml/2006/main"><w:body>${paragraphs.join('')}</w:body></w:document>`,
  })
}
