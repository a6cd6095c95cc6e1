import { createContext, use } from 'react'

export const RenderingDeferred = createContext(false)

/**
 * Returns true inside `Pager` pages whose rendering is deferred. Expensive components must then return null,
 * so that they don't delay the visible page.
 */
export const useIsRenderingDeferred = () => use(RenderingDeferred)
