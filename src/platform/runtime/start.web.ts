import axios from 'axios'
import { registerRootComponent } from 'expo'
import type { ComponentType } from 'react'

/** Renders the root component. The name is only needed on Android. */
export function start(_name: string, Root: ComponentType) {
  // Use `fetch` for GET requests, because it can keep their responses out of the browser's disk cache. The
  // responses of other requests are never cached, so they use XHR, which is faster.
  axios.defaults.adapter = config => axios.getAdapter(config.method === 'get' ? 'fetch' : 'xhr')(config)
  axios.defaults.fetchOptions = { cache: 'no-store' }
  registerRootComponent(Root)
}
