import type { ModalProps } from 'react-native'

/** Empty on Android, because a click in a modal doesn't reach the modal's parent there. */
export const stopClickPropagation: ModalProps = {}
