import axios from 'axios'
import { registerRootComponent } from 'expo'
import type { ComponentType } from 'react'
import { cleanPaste } from '#/platform/input/cleanPaste.web'
import { confirmUnsavedText } from './unload.web'

/** Renders the root component. The component's name is only needed on Android. */
export function start(_name: string, Root: ComponentType) {
  // Only `fetch` can keep GET responses out of the browser's cache. Other requests use XHR, which is faster.
  axios.defaults.adapter = config => axios.getAdapter(config.method === 'get' ? 'fetch' : 'xhr')(config)
  axios.defaults.fetchOptions = { cache: 'no-store' }
  document.addEventListener('paste', cleanPaste)
  window.addEventListener('beforeunload', confirmUnsavedText)
  registerRootComponent(Root)
}
