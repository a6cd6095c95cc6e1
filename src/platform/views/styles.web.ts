/** `visibility` keeps the keyboard out as well. */
export const outOfReach = { pointerEvents: 'none', visibility: 'hidden' }

/** The page itself must not grow under two fingers. */
export const ownPinch = { touchAction: 'pan-x' }

export const gradientGround = (gradient: string) => ({ backgroundImage: gradient })

export const selfContained = { contain: 'strict' }
