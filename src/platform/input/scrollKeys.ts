import type { LayoutChangeEvent } from 'react-native'

/** For the browser only: on Android screen readers scroll without a focus. */
export function scrollByKeys(_layout: LayoutChangeEvent) {}
