import type { RefObject } from 'react'
import type { View } from 'react-native'

// `useMenuKeys` does nothing, because Android itself handles the arrow keys. `focusMenu` does nothing,
// because focusing the search box would open the soft keyboard.
export function useMenuKeys(_menu: RefObject<View | null>) {}

export function focusMenu(_menu: RefObject<View | null>) {}
