import type { LayoutChangeEvent } from 'react-native'

/**
 * Does nothing on Android. In the browser, it makes scroll areas focusable, so that the user can scroll them
 * with the arrow keys.
 */
export function scrollByKeys(_layout: LayoutChangeEvent) {}
