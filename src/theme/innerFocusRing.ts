import type { ViewStyle } from 'react-native'

/**
 * Draws the focus ring inside the element. In `StyleSheet.create`, this style would have no effect in the
 * browser.
 */
export const innerFocusRing: ViewStyle = { outlineOffset: -2 }
