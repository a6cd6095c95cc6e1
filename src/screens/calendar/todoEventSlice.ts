import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { EventId, TodoEntry } from './calendarTypes'

/** An empty to-do starts and ends now. */
const emptyTodo = () => {
  const now = new Date().toISOString()
  return {
    id: '' as EventId,
    subject: '',
    description: '',
    createdAt: now,
    dueDate: now,
    level: 'HIGH',
    status: '',
    /** Whether the to-do is only to be read. */
    isViewDetail: false,
  }
}

/** The to-do being written, viewed or changed. */
const todoEventSlice = createSlice({
  name: 'todoEvent',
  initialState: () => ({ ...emptyTodo(), type: 'TD' }),
  reducers: {
    setSubject(state, { payload }: PayloadAction<string>) {
      state.subject = payload
    },
    setDescription(state, { payload }: PayloadAction<string>) {
      state.description = payload
    },
    setCreatedAt(state, { payload }: PayloadAction<string>) {
      state.createdAt = payload
    },
    setDueDate(state, { payload }: PayloadAction<string>) {
      state.dueDate = payload
    },
    setLevel(state, { payload }: PayloadAction<string>) {
      state.level = payload
    },
    setViewDetail(state, { payload }: PayloadAction<boolean>) {
      state.isViewDetail = payload
    },
    /** Takes a to-do as the panel lists it. */
    setTodoData: ({ isViewDetail }, { payload }: PayloadAction<TodoEntry>) => ({
      id: payload.id ?? '',
      subject: payload.name ?? '',
      description: payload.description ?? '',
      createdAt: payload.start ?? '',
      dueDate: payload.end ?? '',
      level: payload.level ?? '',
      status: payload.status ?? '',
      type: payload.type ?? '',
      isViewDetail,
    }),
    clearTodoEventData: ({ type }) => ({ ...emptyTodo(), type }),
    /** Takes the subject of a new to-do that was saved after its form had closed. Another one may be in the writing. */
    clearCreatedTodo: (state, { payload }: PayloadAction<string>) =>
      !state.id && state.subject === payload ? { ...emptyTodo(), type: state.type } : state,
  },
})

export const {
  setSubject,
  setDescription,
  setCreatedAt,
  setDueDate,
  setLevel,
  setViewDetail,
  setTodoData,
  clearTodoEventData,
  clearCreatedTodo,
} = todoEventSlice.actions
export const todoEventReducer = todoEventSlice.reducer
