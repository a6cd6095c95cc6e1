import { useEffect, useEffectEvent } from 'react'

const handlers: (() => boolean)[] = []

// An open modal stops the `keyup` event, so that Escape only closes the modal. With `keydown`, Escape would
// also close the screen behind it.
function onKeyUp(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return
  ;[...handlers].reverse().some(handler => handler())
}

/**
 * Adds a handler for Escape, which replaces Android's back key in the browser. Handlers run from newest to
 * oldest, until one returns true.
 */
export function onBackKey(handler: () => boolean): () => void {
  const entry = () => handler()
  if (handlers.push(entry) === 1) window.addEventListener('keyup', onKeyUp)
  return () => {
    const index = handlers.indexOf(entry)
    if (index >= 0) handlers.splice(index, 1)
    if (handlers.length === 0) window.removeEventListener('keyup', onKeyUp)
  }
}

export function useBackKey(handler: () => boolean) {
  const onPress = useEffectEvent(handler)
  useEffect(() => onBackKey(() => onPress()), [])
}
