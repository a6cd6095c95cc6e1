import { useEffect, useEffectEvent } from 'react'

const handlers: (() => boolean)[] = []

// An open modal keeps Escape to itself at the document, and acts when the key is released.
function onKeyUp(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return
  handlers.toReversed().some(handler => handler())
}

/** Escape is the browser's back key. The newest handler is asked first; one that answers true has used it. */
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
