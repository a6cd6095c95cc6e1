/*
 * Holds the state of the interest screens: the open tab, the lists to choose from, the current
 * choice and the loaded rate tables. The product and currency start as empty strings, and no
 * deposit table loads until both are set, which normally happens when `fetchCommonCategory`
 * succeeds. The rate tables are loaded by `SaverInterest` and only kept here.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { loginAPI } from '#/api/loginAPI'
import type { CommonItem } from '#/api/loginTypes'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { AppConstants } from '#/utils/constants'
import type { InterestTable } from './depositRates'

const { INTEREST_RATE_CONFIG_SME, CURRENCY } = AppConstants.COMMON_CATEGORY_CODE

type CategoryOption = { value: string; label: string; code: string }

const initialState = {
  /** 0 for the loan rates, 1 for the deposit rates. */
  tabIndex: 0,
  isLoadingLists: false,
  productList: [] as CategoryOption[],
  currencyList: [] as CategoryOption[],
  productItem: { code: '', value: '' },
  currency: '',
  /** Rate tables that have been loaded, by currency and then by product. */
  cacheData: {} as Record<string, Record<string, InterestTable>>,
  /** Error from loading the products and currencies. */
  responseError: { error: '' },
}

/** Loads the products and currencies for the deposit rates. The reducer then selects the default ones. */
export const fetchCommonCategory = createAppAsyncThunk('interest/fetchCommonCategory', loginAPI.getCommons)

const interestSlice = createSlice({
  name: 'interest',
  initialState,
  reducers: {
    setTabIndex(state, { payload }: PayloadAction<number>) {
      state.tabIndex = payload
    },
    // Accepts a whole option but keeps just the two fields that the request for the rates needs.
    setProductItem(state, { payload: { code, value } }: PayloadAction<CategoryOption>) {
      state.productItem = { code, value }
    },
    setCurrency(state, { payload }: PayloadAction<string>) {
      state.currency = payload
    },
    setCacheData(
      { cacheData },
      { payload }: PayloadAction<{ currency: string; product: string; table: InterestTable }>,
    ) {
      const { currency, product, table } = payload
      // `cacheData` is still an Immer draft after destructuring, so this assignment reaches the
      // store. Tables for other products in the same currency are kept, and spreading undefined is
      // harmless for a currency's first table.
      cacheData[currency] = { ...cacheData[currency], [product]: table }
    },
  },
  extraReducers: builder =>
    builder
      .addCase(fetchCommonCategory.pending, state => {
        // The lists and the selection stay in place during a reload; only the old error is
        // cleared.
        state.isLoadingLists = true
        state.responseError.error = ''
      })
      .addCase(fetchCommonCategory.fulfilled, (state, { payload: { content } }) => {
        state.isLoadingLists = false
        // One response contains both kinds of items, which are told apart by their category code.
        const products = content.filter(item => item.commonCategoryCode === INTEREST_RATE_CONFIG_SME)
        const currencies = content.filter(item => item.commonCategoryCode === CURRENCY)
        // If no product is marked as the default, `code` and `value` both end up as "", and no
        // table loads until the user chooses a product. If several are marked, the first one wins.
        const { code = '', value } = defaultOf(products) ?? {}
        state.productList = products.map(toOption)
        state.currencyList = currencies.map(toOption)
        state.productItem = { code, value: value ?? '' }
        state.currency = defaultOf(currencies)?.value ?? ''
      })
      .addCase(fetchCommonCategory.rejected, (state, { error }) => {
        state.isLoadingLists = false
        // Lists from an earlier load are kept, and `SaverInterest` shows this error only while the
        // product list is empty.
        state.responseError.error = error.message
      }),
})

const toOption = ({ value, name, code }: CommonItem): CategoryOption => ({
  value: value ?? '',
  label: name,
  code,
})
const defaultOf = (items: CommonItem[]) => items.find(({ isDefault }) => isDefault)

export const { setTabIndex, setProductItem, setCurrency, setCacheData } = interestSlice.actions
export const interestReducer = interestSlice.reducer
