import type { ViewStyle } from 'react-native'

/**
 * Draws the focus ring of a row inside it, where the list cannot cut it off. It belongs into no style sheet: only
 * so does it win over the page's own ring.
 */
export const insideRing: ViewStyle = { outlineOffset: -2 }
