import type { ModalProps } from 'react-native'

/** A modal keeps its touches to itself here. */
export const keepClicks: ModalProps = {}
