import type { ViewStyle } from 'react-native'

/** Style for hidden content that stays mounted. The content can't be tapped. */
export const inertStyle: ViewStyle = { pointerEvents: 'none' }

/**
 * Not needed on Android. In the browser, this style lets a view handle pinch gestures without zooming the
 * page.
 */
export const handlesPinch: ViewStyle = {}

/** Returns the style for a gradient background. `gradient` is CSS such as `linear-gradient(…)`. */
export const gradientBackground = (gradient: string): ViewStyle => ({
  experimental_backgroundImage: gradient,
})

/** Not needed on Android. In the browser, this style speeds up the layout of fixed-size boxes. */
export const isolatedLayout: ViewStyle = {}
