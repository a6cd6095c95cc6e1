import type { MouseEvent } from 'react'

/**
 * Props for a modal. Without them, React passes clicks on to the component that opened the modal, such as a
 * table row.
 */
export const stopClickPropagation = { onClick: (event: MouseEvent) => event.stopPropagation() }
