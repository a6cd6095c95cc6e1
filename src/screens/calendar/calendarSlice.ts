import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type {
  CalendarLoadResult,
  EventId,
  ListedCalendarEvent,
  ManagedRmEntry,
  TodoEntry,
} from './calendarTypes'
import type { TodoBody } from './todoEventApi'

const calendarsSlice = createSlice({
  name: 'calendar',
  initialState: {
    /** The calendar events that were loaded last. */
    calendarData: [] as ListedCalendarEvent[],
    todoData: [] as TodoEntry[],
    /** The RMs that the user manages. */
    ListRM_CBQL: [] as ManagedRmEntry[],
  },
  reducers: {
    setCalendarFullData(state, { payload }: PayloadAction<CalendarLoadResult>) {
      state.calendarData = payload.dataEvent
      state.todoData = payload.dataTodo
    },
    /** Updates a to-do in the list while its changes are still being saved. */
    setSentTodo(state, { payload }: PayloadAction<TodoBody>) {
      const { id, subject, description, createdAt, dueDate, level } = payload
      const entry = state.todoData.find(listed => listed.type === 'TD' && listed.id === id)
      if (!entry) return
      const saved = entry.saved ?? { ...entry }
      Object.assign(entry, { name: subject, description, start: createdAt, end: dueDate, level, saved })
    },
    /** Shows the saved version of a to-do again, because its changes couldn't be saved. */
    undoSentTodo(state, { payload: id }: PayloadAction<EventId>) {
      state.todoData = state.todoData.map(entry => (entry.id === id && entry.saved) || entry)
    },
    setListCBQL(state, { payload }: PayloadAction<{ content: ManagedRmEntry[] }>) {
      state.ListRM_CBQL = payload.content
    },
  },
})

export const { setCalendarFullData, setSentTodo, undoSentTodo, setListCBQL } = calendarsSlice.actions
export const calendarReducer = calendarsSlice.reducer
