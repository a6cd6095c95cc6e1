/*
 * Registers file and folder classes whose objects hold only an address, while the contents live in
 * the shared disk. Two objects with the same address therefore see the same bytes.
 */
import type { Engine } from '../system/engine'
import { CACHE, type Disk } from './disk'
import { type Expo, SharedObject } from './expo'
import type { Network } from './network'

type Place = { uri: string }

/** Simulates expo-file-system. */
export function simulateFileSystem(engine: Engine, expo: Expo, disk: Disk, network: Network) {
  class FileSystemFile extends SharedObject {
    constructor(private address: string) {
      super()
    }

    get uri() {
      return this.address
    }

    get exists() {
      return disk.has(this.uri)
    }

    get size() {
      // Reading a missing file throws, so its existence is checked first.
      return this.exists ? disk.read(this.uri).length : null
    }

    validatePath() {}

    open() {
      // Keeps no position: a second `readBytes` starts at byte 0 again.
      return { readBytes: (length: number) => disk.read(this.uri).subarray(0, length), close() {} }
    }

    write(content: string, options?: { encoding?: BufferEncoding }) {
      disk.write(this.uri, Buffer.from(content, options?.encoding))
    }

    delete() {
      disk.delete(this.uri)
    }

    async copy({ uri }: Place) {
      return disk.write(uri.endsWith('/') ? uri + this.uri.split('/').at(-1) : uri, disk.read(this.uri))
    }

    async move(to: Place) {
      const address = await this.copy(to)
      // Must run before the address changes, because `delete` uses the current one.
      this.delete()
      this.address = address
    }
  }

  class FileSystemDirectory extends SharedObject {
    readonly uri: string

    constructor(uri: string) {
      super()
      this.uri = uri.replace(/\/?$/, '/')
    }

    validatePath() {}

    listAsRecords() {
      return disk.list(this.uri).map(uri => ({ uri, isDirectory: false }))
    }
  }

  expo.addModule('FileSystem', {
    cacheDirectory: CACHE,
    documentDirectory: 'file:///files/',
    FileSystemFile,
    FileSystemDirectory,
    downloadFileAsync: (url: string, to: Place, options?: { headers?: Record<string, string> }) =>
      engine.clock.work(async () => {
        const response = await network.fetch(url, { headers: options?.headers })
        // Checked before writing, so a failed download leaves no file.
        if (!response.ok) throw new Error(`response has status: ${response.status}`)
        return disk.write(to.uri, new Uint8Array(await response.arrayBuffer()))
      }),
    cancelDownloadAsync() {},
  })
}
