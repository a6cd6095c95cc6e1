import { createContext, use } from 'react'

export const DrawingWaits = createContext(false)

/** True on a page that is out of sight and not yet at its turn: its loads run, but what is costly to draw stays away. */
export const useDrawingWaits = () => use(DrawingWaits)
