import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { UsageRecord } from '#/api/loginTypes'
import type { CalendarEventDetail } from './calendarTypes'

type UsageLog = {
  /** The answer of the last usage post; its first record is still open. */
  Ghilog: UsageRecord[]
  loginTime: number
  checkTab: string
}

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

const initialState = (): CalendarEventDetail & UsageLog => ({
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
  Ghilog: [],
  loginTime: 0,
  checkTab: '',
})

/** The event under view or edit, and the fields of the usage log that many screens share. */
const createCalendarSlice = createSlice({
  name: 'createCalendar',
  initialState,
  reducers: {
    /** A field that the event lacks becomes absent; the usage log stays. */
    setData: ({ Ghilog, loginTime, checkTab }, { payload }: PayloadAction<CalendarEventDetail>) => ({
      ...payload,
      Ghilog,
      loginTime,
      checkTab,
    }),
    clearData: state => ({ ...state, ...emptyEvent() }),
    Ghilog(state, { payload }: PayloadAction<UsageRecord[]>) {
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

export const { setData, clearData, Ghilog, SetLoginTime, SetChecktab } = createCalendarSlice.actions
export const createCalendarReducer = createCalendarSlice.reducer
