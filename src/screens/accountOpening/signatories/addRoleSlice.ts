/*
 * Keeps one number in the store, starting at 0, with actions that add one, subtract one or add a
 * given amount.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const addRoleSlice = createSlice({
  name: 'addRole',
  initialState: { value: 0 },
  reducers: {
    // Assigning to `state` is allowed here because Redux Toolkit runs reducers on an Immer draft.
    increment(state) {
      state.value += 1
    },
    decrement(state) {
      state.value -= 1
    },
    incrementByAmount(state, { payload }: PayloadAction<number>) {
      state.value += payload
    },
  },
})

export const { increment, decrement, incrementByAmount } = addRoleSlice.actions
export const addRoleReducer = addRoleSlice.reducer
