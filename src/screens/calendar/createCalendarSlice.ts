import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CalendarEventDetail } from './calendarTypes'

const now = () => new Date().toISOString()

const emptyEvent = () => ({
  id: '',
  name: '',
  description: '',
  location: '',
  status: '',
  level: 'HIGH',
  start: now(),
  end: now(),
})

const initialState = (): CalendarEventDetail => ({
  ...emptyEvent(),
  idRoot: '',
  type: '',
  code: '',
  repeat: 0,
  result: '',
  createdBy: '',
  userCode: '',
  fullNameUser: '',
  userHrsCode: '',
  listEventAssigns: [],
  idEventAssign: '',
  reason: '',
  leadCode: '',
  leadName: '',
  customerCode: '',
  customerName: '',
})

/** The calendar event that is open for viewing or editing. */
const createCalendarSlice = createSlice({
  name: 'createCalendar',
  initialState,
  reducers: {
    /** Replaces the whole calendar event. Fields that the new event lacks are removed. */
    setData: (_, { payload }: PayloadAction<CalendarEventDetail>) => payload,
    clearData: state => ({ ...state, ...emptyEvent() }),
  },
})

export const { setData, clearData } = createCalendarSlice.actions
export const createCalendarReducer = createCalendarSlice.reducer
