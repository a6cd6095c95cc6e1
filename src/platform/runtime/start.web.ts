import { registerRootComponent } from 'expo'
import type { ComponentType } from 'react'

/** A page draws its root component at once; nobody asks for it by name. */
export function start(_name: string, Root: ComponentType) {
  registerRootComponent(Root)
}
