import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const customerSliceV2 = createSlice({
  name: 'contactlist',
  initialState: { customerType360: '' },
  reducers: {
    getCustomerType360(state, { payload }: PayloadAction<string>) {
      state.customerType360 = payload
    },
  },
})

export const { getCustomerType360 } = customerSliceV2.actions
export const customerV2Reducer = customerSliceV2.reducer
