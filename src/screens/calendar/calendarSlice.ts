import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export type ManagedRmEntry = { rmCode: string; rmName: string; hrsCode: string }

const calendarsSlice = createSlice({
  name: 'calendar',
  initialState: {
    /** The RMs that the user manages; whoever has some counts as a manager. */
    ListRM_CBQL: [] as ManagedRmEntry[],
  },
  reducers: {
    setListCBQL(state, { payload }: PayloadAction<{ content?: ManagedRmEntry[] }>) {
      state.ListRM_CBQL = payload.content ?? []
    },
  },
})

export const { setListCBQL } = calendarsSlice.actions
export const calendarReducer = calendarsSlice.reducer
