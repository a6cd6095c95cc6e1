import type { RefObject } from 'react'
import type { View } from 'react-native'

// The device moves the focus of a hardware keyboard by itself.
export function gridKeys(_columns: number, _onMove: (steps: number) => void) {
  return {}
}

export function focusChosen(_place: RefObject<View | null>) {}
