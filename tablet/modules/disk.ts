export const CACHE = 'file:///cache/'

type Bytes = Uint8Array<ArrayBuffer>

/** Simulated file system of the tablet. */
export class Disk {
  /** File contents by path or `content:` URI. */
  private readonly files = new Map<string, Bytes>()

  has(uri: string) {
    return this.files.has(pathOf(uri))
  }

  /** Returns the URIs of the files in a folder. */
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
  // On Android, expo-file-system rejects `file:` URIs with these characters.
  if (/[\s[\]|^{}"<>`\\]/.test(uri)) throw new Error(`Illegal character in path: ${uri}`)
  return decodeURIComponent(uri.replace('file://', ''))
}
