import type { ViewProps } from 'react-native'

/** The browser takes the focus from a field by itself. */
export const keyboardGround: ViewProps = {}
