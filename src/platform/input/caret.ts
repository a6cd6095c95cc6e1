import type { FocusEvent } from 'react-native'

/** Nothing to do: the device begins at the end of a text by itself. */
export const caretToEnd: (event: FocusEvent) => void = () => {}
