import type { RefObject } from 'react'
import type { View } from 'react-native'

// The device moves the focus of a hardware keyboard by itself, and an opening menu must not call up the soft one.
export function useMenuKeys(_menu: RefObject<View | null>) {}

export function focusMenu(_menu: RefObject<View | null>) {}
