import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const initialState = {
  nameLog: '',
  codeLog: '',
  nameLogChien_Dich: '',
  codeLogChien_Dich: '',
  nameLogQLB: '',
  codeLogQLB: '',
  nameLogDashboard: '',
  codeLogDashboard: '',
}

type Names = typeof initialState
type Pair<Name extends keyof Names, Code extends keyof Names> = PayloadAction<Pick<Names, Name | Code>>

/** Which part of a tab is open, by name and code, so that the tab bar can log it on the way back. */
const salekitSlice = createSlice({
  name: 'salekit',
  initialState,
  reducers: {
    SetNameLog: (state, { payload }: Pair<'nameLog', 'codeLog'>) => ({ ...state, ...payload }),
    SetNameLogChien_Dich: (state, { payload }: Pair<'nameLogChien_Dich', 'codeLogChien_Dich'>) => ({
      ...state,
      ...payload,
    }),
    SetNameLogQLB: (state, { payload }: Pair<'nameLogQLB', 'codeLogQLB'>) => ({ ...state, ...payload }),
    SetNameLogDashboard: (state, { payload }: Pair<'nameLogDashboard', 'codeLogDashboard'>) => ({
      ...state,
      ...payload,
    }),
  },
})

export const { SetNameLog, SetNameLogChien_Dich, SetNameLogQLB, SetNameLogDashboard } = salekitSlice.actions
export const salekitReducer = salekitSlice.reducer
