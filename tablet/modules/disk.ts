export const CACHE = 'file:///cache/'

type Bytes = Uint8Array<ArrayBuffer>

/** The tablet's files. They are asked for by their addresses, as the modules do. */
export class Disk {
  /** By their paths. */
  private readonly files = new Map<string, Bytes>()

  has(uri: string) {
    return this.files.has(pathOf(uri))
  }

  /** The addresses of the files in a folder. */
  list(folder: string) {
    const path = pathOf(folder)
    const inFolder = [...this.files.keys()].filter(file => file.startsWith(path))
    return inFolder.map(file => folder + encodeURIComponent(file.slice(path.length)))
  }

  read(uri: string): Bytes {
    if (uri.startsWith('data:')) return Buffer.from(uri.slice(uri.indexOf(',') + 1), 'base64')
    const content = this.files.get(pathOf(uri))
    if (!content) throw new Error(`${uri} does not exist`)
    return content
  }

  write(uri: string, content: Bytes) {
    this.files.set(pathOf(uri), content)
    return uri
  }

  delete(uri: string) {
    if (!this.files.delete(pathOf(uri))) throw new Error(`${uri} does not exist`)
  }
}

function pathOf(uri: string) {
  // What java.net.URI refuses, through which JavaFile.kt reads every address.
  if (/[\s[\]|^{}"<>`\\]/.test(uri)) throw new Error(`Illegal character in path: ${uri}`)
  return decodeURIComponent(uri.replace('file://', ''))
}
