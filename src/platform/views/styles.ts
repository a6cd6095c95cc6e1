import type { ViewStyle } from 'react-native'

/** Prevents taps on content that is hidden but still mounted. */
export const inertStyle: ViewStyle = { pointerEvents: 'none' }

/** Empty on Android. In the browser, this style keeps pinch gestures from zooming the page. */
export const handlesPinch: ViewStyle = {}

/** Empty on Android. In the browser, this style keeps the page still while the user draws. */
export const handlesStrokes: ViewStyle = {}

/** Empty on Android. In the browser, this style lets the user select and copy the text of a menu row. */
export const selectableText: ViewStyle = {}

/** Returns the style for a gradient background. `gradient` is CSS such as `linear-gradient(…)`. */
export const gradientBackground = (gradient: string): ViewStyle => ({
  experimental_backgroundImage: gradient,
})

/** Whether horizontal scroll views show a scroll bar. With a mouse, users need one, but not on a tablet. */
export const showsHorizontalScrollBars = false

/** Empty on Android. In the browser, this style speeds up the layout of fixed-size boxes. */
export const isolatedLayout: ViewStyle = {}

/**
 * Returns styles that reserve space for a permanent scroll bar beside a table's rows and header, so that the
 * columns stay aligned. Empty on Android.
 */
export const scrollBarSpace = (): { header: ViewStyle; rows: ViewStyle } => ({ header: {}, rows: {} })
