import type { ViewStyle } from 'react-native'

/** For a page that stays beside or behind the one shown. */
export const outOfReach: ViewStyle = { pointerEvents: 'none' }

/** For a view that answers to two fingers by itself. */
export const ownPinch: ViewStyle = {}

/** A ground that is a gradient, written as in CSS. */
export const gradientGround = (gradient: string): ViewStyle => ({ experimental_backgroundImage: gradient })

/** For a box whose size is given: what happens in it moves nothing around it. */
export const selfContained: ViewStyle = {}
