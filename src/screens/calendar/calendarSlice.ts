import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CalendarLoadResult, ListedCalendarEvent, ManagedRmEntry, TodoEntry } from './calendarTypes'

/** What the working calendar shows. Its screen loads, everything on it only reads. */
const calendarsSlice = createSlice({
  name: 'calendar',
  initialState: {
    /** The events of the last answer, those of all RMs one after the other. */
    calendarData: [] as ListedCalendarEvent[],
    todoData: [] as TodoEntry[],
    /** The RMs that the user manages; whoever has some counts as a manager. */
    ListRM_CBQL: [] as ManagedRmEntry[],
  },
  reducers: {
    setCalendarFullData(state, { payload }: PayloadAction<CalendarLoadResult>) {
      state.calendarData = payload.dataEvent
      state.todoData = payload.dataTodo
    },
    setListCBQL(state, { payload }: PayloadAction<{ content: ManagedRmEntry[] }>) {
      state.ListRM_CBQL = payload.content
    },
  },
})

export const { setCalendarFullData, setListCBQL } = calendarsSlice.actions
export const calendarReducer = calendarsSlice.reducer
