import { createAction } from '@reduxjs/toolkit'

type Signal = { loadActivity: boolean }

/** Sets or clears the flag that makes a lead's activity log reload. */
export const loadLogActivity = createAction<Signal>('activity/loadLogActivity')

/** Sets or clears the flag that makes a customer's activity log reload. */
export const loadLogActivityV2 = createAction<Signal>('activity/loadLogActivityV2')
