import { createSlice } from '@reduxjs/toolkit'
import { loginAPI } from '#/api/loginAPI'
import type { FunctionMenuItem } from '#/api/loginTypes'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'

export const fetchFunctionMenu = createAppAsyncThunk('functionMenu/fetch', () => loginAPI.getFunctionMenu())

type MenuState = {
  functionMenu: FunctionMenuItem[]
  OPPORTUNITY_MANAGEMENT: FunctionMenuItem[]
  SALE_SUPPORT: FunctionMenuItem[]
}

const initialState: MenuState = { functionMenu: [], OPPORTUNITY_MANAGEMENT: [], SALE_SUPPORT: [] }

/**
 * The app features that the user may open, as configured on the server. The slice's `name` has no effect,
 * because the slice has no actions of its own.
 */
const tabBarNavigatorSlice = createSlice({
  name: 'warning',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder.addCase(fetchFunctionMenu.fulfilled, (_, { payload }) => {
      const childrenOf = (code: string) => payload.find(entry => entry.code === code)?.children ?? []
      return {
        functionMenu: payload,
        OPPORTUNITY_MANAGEMENT: childrenOf('OPPORTUNITY_MANAGEMENT'),
        SALE_SUPPORT: childrenOf('SALE_SUPPORT'),
      }
    }),
})

export const tabBarNavigatorReducer = tabBarNavigatorSlice.reducer
