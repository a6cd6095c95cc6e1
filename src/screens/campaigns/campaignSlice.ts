import { createListFilterSlice } from '#/store/createListFilterSlice'

/** While `loadTab3` is up, the list of a campaign's customers is asked to start over. */
const campaignSlice = createListFilterSlice({ loadTab3: false }, ({ set }) => ({
  getloadTab3: set('loadTab3'),
  getListResOnboard: set('checkSearch'),
}))

export const { getloadTab3, getListResOnboard } = campaignSlice.actions
export const campaignReducer = campaignSlice.reducer
