/*
 * Holds the birthday notifications as titled sections, along with the contact positions. The data
 * arrives either through the two thunks or ready-made through `setDataPositionAndBirthday`. A
 * notification can be removed locally and put back if the server refuses to delete it. Reducers
 * that change the sections go through `setSections`, apart from `clearDataBirthday`, which resets
 * everything but `loading`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CommonItem } from '#/api/loginTypes'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { type BirthdayNotice, type BirthdayNoticeGroup, notifyBirthdayApi } from './notifyBirthdayApi'

type Section = { title: string; data: BirthdayNotice[] }

type BirthdayState = {
  loading: boolean
  dataPosition: CommonItem[]
  dataSection: Section[]
  responseError: { error: string }
  haveNotifyBirthday: boolean
}

const initialState: BirthdayState = {
  loading: false,
  dataPosition: [],
  dataSection: [],
  responseError: { error: '' },
  haveNotifyBirthday: false,
}

export const fetchPosition = createAppAsyncThunk(
  'notifyBirthday/fetchPosition',
  notifyBirthdayApi.fetchPosition,
)
export const fetchListBirthday = createAppAsyncThunk(
  'notifyBirthday/fetchListBirthday',
  notifyBirthdayApi.fetchListBirthday,
)

/**
 * Replaces the sections and `haveNotifyBirthday` together, so that the flag can't contradict the
 * list. Sections without notifications don't count: if all of them are empty, the flag is false.
 */
function setSections(state: BirthdayState, sections: Section[]) {
  state.dataSection = sections
  state.haveNotifyBirthday = sections.some(({ data }) => data.length > 0)
}

function sectionsOf(groups: BirthdayNoticeGroup[]): Section[] {
  return groups.map(({ groupName, customers }) => ({ title: groupName, data: sortByCustomerCode(customers) }))
}

function sortByCustomerCode(birthdays: BirthdayNotice[]) {
  // Sorts a copy, because `sort` would reorder the array inside the action's payload. Codes are
  // compared as text, so "10" comes before "9": the difference is 0 - 1 = -1. Equal codes give 0
  // and keep their order.
  return [...birthdays].sort(
    (a, b) => Number(a.customerCode > b.customerCode) - Number(a.customerCode < b.customerCode),
  )
}

const notifyBirthdaySlice = createSlice({
  name: 'notifyBirthday',
  initialState,
  reducers: {
    setDataPositionAndBirthday(
      state,
      {
        payload,
      }: PayloadAction<{
        dataPosition: { content: CommonItem[] }
        birthdayData: BirthdayNoticeGroup[]
      }>,
    ) {
      // Leaves `loading` as it is, unlike a fulfilled `fetchListBirthday`.
      setSections(state, sectionsOf(payload.birthdayData))
      state.dataPosition = payload.dataPosition.content
      state.responseError = { error: '' }
    },
    deleleBirthdayLocal(state, { payload }: PayloadAction<string>) {
      // A section stays even when its last notification is removed, because `restoreBirthday`
      // looks it up by title.
      const rest = state.dataSection.map(({ title, data }) => ({
        title,
        data: data.filter(({ id }) => id !== payload),
      }))
      setSections(state, rest)
    },
    /** Adds a birthday notification back to its section of the list if the server could not delete it. */
    restoreBirthday(state, { payload }: PayloadAction<{ group: string; birthday: BirthdayNotice }>) {
      const { group, birthday } = payload
      // Removes any entry with the same ID before adding, so a list that was reloaded in the
      // meantime doesn't show the notification twice. If no section has the title `group`, nothing
      // is added.
      const sections = state.dataSection.map(({ title, data }) => ({
        title,
        data:
          title === group
            ? sortByCustomerCode([...data.filter(({ id }) => id !== birthday.id), birthday])
            : data,
      }))
      setSections(state, sections)
    },
    setLoading(state, { payload }: PayloadAction<boolean>) {
      state.loading = payload
    },
    // Keeps `loading`, so that clearing the data during a request doesn't make it look finished.
    clearDataBirthday: ({ loading }) => ({ ...initialState, loading }),
  },
  extraReducers: builder =>
    builder
      .addCase(fetchPosition.fulfilled, (state, { payload }) => {
        // Only success is handled: a failed position request changes neither `loading` nor
        // `responseError`.
        state.dataPosition = payload.content
      })
      .addCase(fetchListBirthday.pending, state => {
        state.loading = true
        state.responseError = { error: '' }
      })
      .addCase(fetchListBirthday.fulfilled, (state, { payload }) => {
        state.loading = false
        setSections(state, sectionsOf(payload))
      })
      .addCase(fetchListBirthday.rejected, (state, { error }) => {
        // The sections loaded earlier stay in place next to the error.
        state.loading = false
        state.responseError = { error: error.message }
      }),
})

export const {
  setDataPositionAndBirthday,
  deleleBirthdayLocal,
  restoreBirthday,
  setLoading,
  clearDataBirthday,
} = notifyBirthdaySlice.actions
export const notifyBirthdayReducer = notifyBirthdaySlice.reducer
