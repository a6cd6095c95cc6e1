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

/** What the user has written in a to-do. A time that has passed is not his: the form moves it when it opens. */
const writtenIn = ({ id, subject, description, level, createdAt, dueDate }: ReturnType<typeof emptyTodo>) => {
  const times = [createdAt, dueDate].map(time => new Date(time) > new Date() && time)
  return JSON.stringify([id, subject, description, level, times])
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
    /** Takes a new to-do as it was sent, when it is saved after its form has closed. It may have been written on. */
    clearCreatedTodo: (state, { payload }: PayloadAction<ReturnType<typeof emptyTodo>>) =>
      !state.id && writtenIn(state) === writtenIn(payload) ? { ...emptyTodo(), type: state.type } : state,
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
