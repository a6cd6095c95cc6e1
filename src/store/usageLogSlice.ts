/*
 * Holds the usage records last returned by the server and the login time that `newUsageRecord`
 * copies into new records.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { StoredUsageRecord } from '#/api/loginTypes'

type UsageLog = {
  /** The latest usage records, newest first. */
  Ghilog: StoredUsageRecord[]
  loginTime: number
  checkTab: string
}

const initialState: UsageLog = { Ghilog: [], loginTime: 0, checkTab: '' }

const usageLogSlice = createSlice({
  name: 'usageLog',
  initialState,
  reducers: {
    // Replaces the list instead of appending to it. `logUsage` closes the first entry, so the
    // newest record must come first.
    Ghilog(state, { payload }: PayloadAction<StoredUsageRecord[]>) {
      state.Ghilog = payload
    },
    SetLoginTime(state, { payload }: PayloadAction<number>) {
      state.loginTime = payload
    },
    SetChecktab(state, { payload }: PayloadAction<string>) {
      state.checkTab = payload
    },
  },
})

export const { Ghilog, SetLoginTime, SetChecktab } = usageLogSlice.actions
export const usageLogReducer = usageLogSlice.reducer
