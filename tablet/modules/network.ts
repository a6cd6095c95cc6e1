/*
 * Answers the app's requests with a server that runs in the same process. `sendRequest` converts
 * the headers and body, passes them to `Network.fetch`, and reports the outcome through engine
 * events instead of a return value. The returned `Network` can be shared with other simulated
 * modules, so that their requests end up in the same list.
 */
import { createApp } from '../../sandbox/app'
import { createModule, type Engine } from '../system/engine'
import type { Disk } from './disk'
import { type Expo, SharedObject } from './expo'

/** Server address that the tested bundle was built with. */
export const BANK = 'http://bank.test/'

type Part = { fieldName: string; string?: string; uri?: string; name?: string; type?: string }
type Payload = { string?: string; formData?: Part[] }
export type Exchange = { method: string; url: string; body?: string | FormData; status: number }

/**
 * Created once when the module loads, so all `Network` objects talk to the same server.
 */
const standIn = createApp()

/** Connects the app to the stand-in server. Other hosts can't be reached. */
export class Network {
  /** All requests that have received a response. */
  readonly requests: Exchange[] = []

  async fetch(url: string, { method = 'GET', headers, body }: Partial<Exchange> & { headers?: HeadersInit }) {
    // The final slash in `BANK` matters: without it, a longer host name with the same beginning
    // would pass.
    if (!url.startsWith(BANK)) throw new Error(`Unable to resolve the host of ${url}`)
    const response = await standIn.request(url, { method, headers, body })
    // Responses with an error status are recorded too, but a request that throws leaves no entry.
    this.requests.push({ method, url, body, status: response.status })
    return response
  }

  /** Returns the latest request whose URL contains `part`. */
  last(part: string) {
    const request = this.requests.findLast(({ url }) => url.includes(part))
    if (!request) throw new Error(`No request was sent to ${part}`)
    return request
  }
}

/** Converts a request body to the format of `fetch`. Invalid bodies cause the same errors as on Android. */
function bodyOf({ string, formData }: Payload, headers: Headers, disk: Disk) {
  const type = headers.get('content-type')
  if (string !== undefined && !type) throw new Error('Payload is set but no content-type header specified')
  if (!formData) return string
  if (type && !type.startsWith('multipart/')) throw new Error(`multipart != ${type}`)
  // `fetch` must create this header itself, because it has to name the boundary that separates the
  // parts. The caller passes the same `Headers` object to `fetch`, so the removal takes effect
  // there.
  headers.delete('content-type')
  const form = new FormData()
  for (const { fieldName, string = '', uri, name, type } of formData) {
    // A file part needs a full type such as `image/jpeg`; `image` alone fails. Text parts need
    // none.
    if (uri && !type?.includes('/')) throw new Error('Binary FormData part needs a content-type header.')
    if (uri) form.append(fieldName, new Blob([disk.read(uri)], { type }), name)
    else form.append(fieldName, string)
  }
  return form
}

export function simulateNetwork(engine: Engine, expo: Expo, disk: Disk) {
  const network = new Network()

  async function sendRequest(
    method: string,
    url: string,
    id: number,
    list: [string, string][],
    payload: Payload,
  ) {
    try {
      const { response, text } = await engine.clock.work(async () => {
        const headers = new Headers(list)
        const response = await network.fetch(url, { method, headers, body: bodyOf(payload, headers, disk) })
        return { response, text: await response.text() }
      })
      // The order matters: status and headers, then the text, then completion. React Native stops
      // listening for this request once it is complete.
      engine.emit('didReceiveNetworkResponse', [
        id,
        response.status,
        Object.fromEntries(response.headers),
        url,
      ])
      engine.emit('didReceiveNetworkData', [id, text])
      engine.emit('didCompleteNetworkResponse', [id, null])
    } catch (error) {
      engine.reportProblem(error)
      // A non-null third value marks the request as failed. A status such as 404 doesn't lead
      // here, but counts as a normal response.
      engine.emit('didCompleteNetworkResponse', [id, String(error)])
    }
  }

  engine.addModule('Networking', createModule({ sendRequest }))
  const state = { type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }
  engine.addModule('RNCNetInfo', createModule({ getCurrentState: async () => state }))
  expo.addModule('ExpoFetchModule', {
    NativeRequest: class extends SharedObject {},
    NativeResponse: class extends SharedObject {},
  })
  return network
}
