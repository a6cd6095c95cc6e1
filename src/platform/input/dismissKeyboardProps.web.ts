import type { ViewProps } from 'react-native'

/** Empty, because browsers remove the focus from a field when the user clicks elsewhere. */
export const dismissKeyboardProps: ViewProps = {}
