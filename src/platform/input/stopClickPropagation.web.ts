import type { MouseEvent } from 'react'

/** React hands a click on to the parents of what opened a modal, such as a table row that opens a screen. */
export const keepClicks = { onClick: (event: MouseEvent) => event.stopPropagation() }
