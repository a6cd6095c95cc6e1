import type { MouseEvent } from 'react'

/**
 * Add these props to a modal inside a pressable component. They stop clicks in the modal from also pressing
 * that component.
 */
export const stopClickPropagation = { onClick: (event: MouseEvent) => event.stopPropagation() }
