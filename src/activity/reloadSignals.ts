import { createAction } from '@reduxjs/toolkit'

type Signal = { loadActivity: boolean }

/** Whoever logs something for a lead raises it; the lead's log lowers it as it loads again. */
export const loadLogActivity = createAction<Signal>('activity/loadLogActivity')

/** The same for a customer. */
export const loadLogActivityV2 = createAction<Signal>('activity/loadLogActivityV2')
