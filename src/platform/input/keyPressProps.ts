/** Android presses whatever has the focus by itself. */
export const pressedByKeys = {}
