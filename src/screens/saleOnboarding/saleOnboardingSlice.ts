import { createSlice } from '@reduxjs/toolkit'
import { searchReducers, searchState } from './criteria'

/** What the sale onboardings are searched by. */
export const saleOnboardingSlice = createSlice({
  name: 'saleOnboarding',
  initialState: searchState,
  reducers: searchReducers,
})
