import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** Returns the y position of the soft keyboard's top edge. Undefined while the keyboard is hidden. */
export function useKeyboardTop() {
  const [top, setTop] = useState(() => (Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined))
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', event => setTop(event.endCoordinates.screenY))
    const hidden = Keyboard.addListener('keyboardDidHide', () => setTop(undefined))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])
  return top
}
