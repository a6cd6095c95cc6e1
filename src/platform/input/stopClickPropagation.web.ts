import type { MouseEvent } from 'react'

/** Props for a modal. Without them, a click in the modal would also press the component around the modal. */
export const stopClickPropagation = { onClick: (event: MouseEvent) => event.stopPropagation() }
