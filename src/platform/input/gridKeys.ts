import type { RefObject } from 'react'
import type { View } from 'react-native'

// Returns no props, because Android itself moves the focus when an arrow key is pressed.
export function gridKeys(_columns: number, _onMove: (steps: number) => void) {
  return {}
}

export function focusSelected(_place: RefObject<View | null>) {}
