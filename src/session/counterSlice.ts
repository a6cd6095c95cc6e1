import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** `checkMTK`: an account-opening request of this user still waits to be handled. */
const counterSlice = createSlice({
  name: 'counter',
  initialState: { checkMTK: false },
  reducers: {
    setCheckMTK(state, { payload }: PayloadAction<boolean>) {
      state.checkMTK = payload
    },
  },
})

export const { setCheckMTK } = counterSlice.actions
export const counterReducer = counterSlice.reducer
