import { createAction } from '@reduxjs/toolkit'

/** Resets the store, so that the next user can't see any data of the previous one. */
export const sessionEnded = createAction<{ isExpired: boolean }>('session/ended')
