/** Prevents clicks and keyboard focus on content that is hidden but still mounted. */
export const inertStyle = { pointerEvents: 'none', visibility: 'hidden' }

/** Style for a view that handles pinch gestures itself. Otherwise, the browser would zoom the page. */
export const handlesPinch = { touchAction: 'pan-x' }

export const gradientBackground = (gradient: string) => ({ backgroundImage: gradient })

export const isolatedLayout = { contain: 'strict' }
