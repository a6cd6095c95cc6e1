import type { FocusEvent } from 'react-native'

/** Not needed on Android, which places the cursor at the end of the text. */
export const moveCaretToEnd: (event: FocusEvent) => void = () => {}
