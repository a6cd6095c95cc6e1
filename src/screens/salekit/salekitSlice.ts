/*
 * Keeps two unrelated things in one slice: the product details already fetched for the sales kit,
 * and pairs of name and code for the usage log. Each reducer changes its own part and leaves the
 * rest as it was.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ProductInfo } from '#/catalogue/catalogueTypes'

const names = {
  nameLog: '',
  codeLog: '',
  nameLogChien_Dich: '',
  codeLogChien_Dich: '',
  nameLogQLB: '',
  codeLogQLB: '',
  nameLogDashboard: '',
  codeLogDashboard: '',
}

type Names = typeof names
/**
 * Ties a reducer to one name and one code, both of which the payload must contain.
 */
type Pair<Name extends keyof Names, Code extends keyof Names> = PayloadAction<Pick<Names, Name | Code>>

const initialState = {
  /** Name and code of the feature that is open in each tab, for the usage log. */
  ...names,
  /** Cached product details. */
  salekitProductDetail: [] as ProductInfo[],
}

const salekitSlice = createSlice({
  name: 'salekit',
  initialState,
  reducers: {
    setProductDetail(state, { payload }: PayloadAction<ProductInfo>) {
      // Redux Toolkit passes a draft, so `push` is allowed here. Details are appended without a
      // check for an entry with the same id.
      state.salekitProductDetail.push(payload)
    },
    // The payload is spread last so that it replaces the old pair.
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

export const { setProductDetail, SetNameLog, SetNameLogChien_Dich, SetNameLogQLB, SetNameLogDashboard } =
  salekitSlice.actions
export const salekitReducer = salekitSlice.reducer
