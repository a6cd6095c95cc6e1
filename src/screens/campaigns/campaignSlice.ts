import { createListFilterSlice } from '#/store/createListFilterSlice'

/** Setting `loadTab3` to true reloads the customer tab of the campaign screen. */
const campaignSlice = createListFilterSlice({ loadTab3: false }, ({ set }) => ({
  getloadTab3: set('loadTab3'),
  getListResOnboard: set('checkSearch'),
}))

export const { getloadTab3, getListResOnboard } = campaignSlice.actions
export const campaignReducer = campaignSlice.reducer
