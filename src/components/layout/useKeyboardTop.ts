import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** Where the device's soft keyboard begins, while it shows. */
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
