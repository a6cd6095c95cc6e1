import type { ViewStyle } from 'react-native'

/**
 * Draws the focus ring inside the element, so that a surrounding list doesn't cut it off. Don't pass it
 * through `StyleSheet.create`, or the default focus ring of public/index.html would override it.
 */
export const innerFocusRing: ViewStyle = { outlineOffset: -2 }
