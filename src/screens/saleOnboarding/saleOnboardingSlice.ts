import { createSlice } from '@reduxjs/toolkit'
import { searchReducers, searchState } from './criteria'

/** Holds the search criteria for the list of sales in `SaleOnboardingList`. */
export const saleOnboardingSlice = createSlice({
  name: 'saleOnboarding',
  initialState: searchState,
  reducers: searchReducers,
})
