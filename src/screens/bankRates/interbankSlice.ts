/*
 * Keeps the last loaded rates and margins and the collapse flags of two sections in the Redux
 * store, so that they outlive the panel's component.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { DirectionalBoundary, InterbankRateRow } from './interbankApi'

/**
 * The empty lists also mean "not loaded yet": the panel checks their length before it uses them as
 * cached data. Both sections start collapsed.
 */
const initialState = {
  dataInterbank: [] as InterbankRateRow[],
  /** Time at which the interbank rates were loaded. */
  receivedAt: '',
  dataBoundary: { month: '', exchangeOutputs: [] } as DirectionalBoundary,
  collapseConcept: true,
  collapseExample: true,
}

/** State that the interbank rate panel keeps after it is closed. */
const interbankSlice = createSlice({
  name: 'interbank',
  initialState,
  reducers: {
    // Rates and time arrive in one action, so the time shown always belongs to the stored rates.
    // The new list replaces the old one and isn't merged with it.
    setDataInterbank(state, { payload }: PayloadAction<{ rates: InterbankRateRow[]; receivedAt: string }>) {
      state.dataInterbank = payload.rates
      state.receivedAt = payload.receivedAt
    },
    setDataBoundary(state, { payload }: PayloadAction<DirectionalBoundary>) {
      state.dataBoundary = payload
    },
    setCollapseConcept(state, { payload }: PayloadAction<boolean>) {
      state.collapseConcept = payload
    },
    setCollapseExample(state, { payload }: PayloadAction<boolean>) {
      state.collapseExample = payload
    },
  },
})

export const { setDataInterbank, setDataBoundary, setCollapseConcept, setCollapseExample } =
  interbankSlice.actions
export const interbankReducer = interbankSlice.reducer
