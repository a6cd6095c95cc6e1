import { createContext, use } from 'react'

export const RenderingDeferred = createContext(false)

/**
 * Returns true while the component's page in a `Pager` is still waiting to render. Expensive components
 * render nothing until then.
 */
export const useIsRenderingDeferred = () => use(RenderingDeferred)
