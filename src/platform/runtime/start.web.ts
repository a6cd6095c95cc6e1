import axios from 'axios'
import { registerRootComponent } from 'expo'
import type { ComponentType } from 'react'
import { watchClipboard } from '#/platform/input/paste.web'
import { confirmUnsavedText } from './unload.web'

/** Renders the root component. The component's name is only needed on Android. */
export function start(_name: string, Root: ComponentType) {
  // Only `fetch` can keep GET responses out of the browser's cache. Other requests use XHR, which is faster.
  axios.defaults.adapter = config => axios.getAdapter(config.method === 'get' ? 'fetch' : 'xhr')(config)
  axios.defaults.fetchOptions = { cache: 'no-store' }
  watchClipboard()
  window.addEventListener('beforeunload', confirmUnsavedText)
  registerRootComponent(Root)
}

/** Does nothing, because browsers ignore uncaught errors anyway. */
export function ignoreUncaughtErrors() {}
