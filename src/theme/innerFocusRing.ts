import type { ViewStyle } from 'react-native'

/**
 * Places the focus ring inside the element, because a surrounding list would cut off an outer ring. In
 * `StyleSheet.create`, this style would have no effect in the browser.
 */
export const innerFocusRing: ViewStyle = { outlineOffset: -2 }
