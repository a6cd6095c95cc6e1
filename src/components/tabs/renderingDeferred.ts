import { createContext, use } from 'react'

export const RenderingDeferred = createContext(false)

/**
 * Expensive components must return null while this returns true. Otherwise, hidden `Pager` pages would delay
 * the visible one.
 */
export const useIsRenderingDeferred = () => use(RenderingDeferred)
