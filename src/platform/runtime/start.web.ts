import axios from 'axios'
import { registerRootComponent } from 'expo'
import type { ComponentType } from 'react'

/** A page draws its root component at once; nobody asks for it by name. */
export function start(_name: string, Root: ComponentType) {
  // XHR is quicker, but lets the browser keep the answer to a GET on its disk, past the session's end.
  axios.defaults.adapter = config => axios.getAdapter(config.method === 'get' ? 'fetch' : 'xhr')(config)
  axios.defaults.fetchOptions = { cache: 'no-store' }
  registerRootComponent(Root)
}
