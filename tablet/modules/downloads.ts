import { createModule, type Engine } from '../system/engine'
import { CACHE, type Disk } from './disk'
import type { Network } from './network'

type Options = { addAndroidDownloads?: { title: string; mime?: string; storeInDownloads?: boolean } }
type Done = (error: string | null, kind?: 'path', place?: string) => void
type FetchCall = [
  Options,
  task: string,
  method: string,
  url: string,
  Record<string, string>,
  body: unknown,
  Done,
]
type Entry = { name: string; type?: string; uri: string }

/**
 * Simulates react-native-blob-util on Android 10 and later. Returns the list of files in the download folder.
 */
export function simulateDownloads(engine: Engine, disk: Disk, network: Network) {
  const folder: Entry[] = []

  function store(name: string, type: string | undefined, content: Uint8Array<ArrayBuffer>) {
    const uri = disk.write(`content://downloads/${folder.length + 1}`, content)
    folder.push({ name, type, uri })
    return uri
  }

  async function download(
    { addAndroidDownloads: wish }: Options,
    url: string,
    headers: Record<string, string>,
  ) {
    if (!wish?.storeInDownloads) throw new Error('The app may not write to the download folder')
    const response = await network.fetch(url, { headers })
    if (!response.ok) throw new Error(`Download manager failed to download from ${url}`)
    return store(wish.title, wish.mime, new Uint8Array(await response.arrayBuffer()))
  }

  engine.addModule(
    'ReactNativeBlobUtil',
    createModule({
      getConstants: () => ({ CacheDir: CACHE.slice('file://'.length, -1) }),
      // The gaps skip the task, method and body, so the request is a GET whatever method was
      // passed.
      fetchBlob(...[options, , , url, headers, , done]: FetchCall) {
        engine.clock
          .work(() => download(options, url, headers))
          .then(
            place => done(null, 'path', place),
            error => done(String(error)),
          )
      },
      async writeFile(path: string, encoding: BufferEncoding, content: string) {
        disk.write(`file://${path}`, Buffer.from(content, encoding))
      },
      copyToMediaStore: async (file: { name: string; mimeType: string }, _collection: string, path: string) =>
        store(file.name, file.mimeType, disk.read(`file://${path}`)),
      unlink(path: string, done: Done) {
        // `disk.delete` throws for a missing file, and then `done` would not be called.
        if (disk.has(`file://${path}`)) disk.delete(`file://${path}`)
        done(null)
      },
    }),
  )
  return folder
}
