import { createAction } from '@reduxjs/toolkit'

/** Puts every slice back to its first state, so that no user meets what the last one left. */
export const sessionEnded = createAction<{ isExpired: boolean }>('session/ended')
