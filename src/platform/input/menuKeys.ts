import type { RefObject } from 'react'
import type { View } from 'react-native'

// Not needed on Android, which itself moves the focus when an arrow key is pressed. `focusMenu` does nothing,
// because focusing the search box would open the soft keyboard.
export function useMenuKeys(_menu: RefObject<View | null>) {}

export function focusMenu(_menu: RefObject<View | null>) {}
