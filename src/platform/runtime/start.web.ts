import axios from 'axios'
import { registerRootComponent } from 'expo'
import type { ComponentType } from 'react'

/** A page draws its root component at once; nobody asks for it by name. */
export function start(_name: string, Root: ComponentType) {
  // The browser would keep every answer on the disk, past the session's end. Only `fetch` can forbid it.
  axios.defaults.adapter = 'fetch'
  axios.defaults.fetchOptions = { cache: 'no-store' }
  registerRootComponent(Root)
}
