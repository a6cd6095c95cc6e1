import type { LayoutChangeEvent } from 'react-native'

/**
 * Does nothing on Android. The browser version, in `scrollKeys.web.ts`, lets the user scroll with the arrow
 * keys.
 */
export function scrollByKeys(_layout: LayoutChangeEvent) {}
