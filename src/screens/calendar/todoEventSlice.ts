import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { EventId, TodoEntry } from './calendarTypes'

/** Returns an empty to-do that starts and ends now. */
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
    /** If true, the form is read-only. */
    isViewDetail: false,
  }
}

/**
 * Returns the user's input as a string, to check whether a draft has changed. Leaves out past times: the form
 * replaces them when it opens, which would look like a change by the user.
 */
const userInput = ({ id, subject, description, level, createdAt, dueDate }: ReturnType<typeof emptyTodo>) => {
  const times = [createdAt, dueDate].map(time => new Date(time) > new Date() && time)
  return JSON.stringify([id, subject, description, level, times])
}

/** Content of the to-do form. */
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
    /** Fills the form with an existing to-do. */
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
    /** Clears the draft if it still contains the to-do that was just created. */
    clearCreatedTodo: (state, { payload }: PayloadAction<ReturnType<typeof emptyTodo>>) =>
      !state.id && userInput(state) === userInput(payload) ? { ...emptyTodo(), type: state.type } : state,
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
