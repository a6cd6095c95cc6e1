import type { ModalProps } from 'react-native'

/** Not needed on Android: touches in a modal don't reach other views. */
export const stopClickPropagation: ModalProps = {}
