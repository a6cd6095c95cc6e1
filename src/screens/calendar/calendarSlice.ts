import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type {
  CalendarLoadResult,
  ListedCalendarEvent,
  ManagedRmEntry,
  ManagerCalendarRow,
  TodoEntry,
} from './calendarTypes'

const shownAtFirst = {
  /** The events of the last answer, those of all RMs one after the other. */
  calendarData: [] as ListedCalendarEvent[],
  calendarDataById: {} as Record<string, ListedCalendarEvent>,
  todoData: [] as TodoEntry[],
  calendarManagerData: [] as ManagerCalendarRow[],
  loadingList: false,
  loadMore: false,
}

/** What the working calendar shows; its screen loads, everything on it only reads. */
const calendarsSlice = createSlice({
  name: 'calendar',
  initialState: {
    ...shownAtFirst,
    /** Why the last load failed. */
    errorCalendar: '',
    /** The RMs that the user manages; whoever has some counts as a manager. */
    ListRM_CBQL: [] as ManagedRmEntry[],
  },
  reducers: {
    setLoadingCalendarList(state, { payload }: PayloadAction<boolean>) {
      state.loadingList = payload
    },
    setErrorCalendar(state, { payload }: PayloadAction<string>) {
      state.errorCalendar = payload
    },
    /** The rows of the grid stay. */
    setCalendarFullData: (state, { payload }: PayloadAction<CalendarLoadResult>) => ({
      ...state,
      ...shown(payload),
    }),
    setCalendarManagerFullData: (state, { payload }: PayloadAction<CalendarLoadResult>) => ({
      ...state,
      ...shown(payload),
      calendarManagerData: payload.calendarManagerData,
      loadMore: false,
    }),
    setLoadMoreCalendarManager(state, { payload }: PayloadAction<boolean>) {
      state.loadMore = payload
    },
    resetCalendarManagerFullData: state => ({ ...state, ...shownAtFirst }),
    setListCBQL(state, { payload }: PayloadAction<{ content?: ManagedRmEntry[] }>) {
      state.ListRM_CBQL = payload.content ?? []
    },
  },
})

const shown = ({ dataEvent, dataTodo, calendarDataById }: CalendarLoadResult) => ({
  calendarData: dataEvent,
  todoData: dataTodo,
  calendarDataById,
  loadingList: false,
})

export const {
  setLoadingCalendarList,
  setErrorCalendar,
  setCalendarFullData,
  setCalendarManagerFullData,
  setLoadMoreCalendarManager,
  resetCalendarManagerFullData,
  setListCBQL,
} = calendarsSlice.actions
export const calendarReducer = calendarsSlice.reducer
