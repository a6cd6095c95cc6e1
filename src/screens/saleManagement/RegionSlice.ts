import { createListFilterSlice } from '#/store/createListFilterSlice'

const criteria = {
  /** The search text of the picker. */
  serch: '',
  /** Codes ticked in the open picker. */
  listRegion: [] as string[],
  /** Codes that the lists are filtered by. */
  listRegionState: [] as string[],
  /** Tells the search panels that their RM choice is out of date. */
  resetRM: false,
}

const clearSearch = (state: typeof criteria) => {
  state.serch = ''
}

/** The managing branches chosen for the lists of the sale management, and the picker that chooses them. */
const RegionSlice = createListFilterSlice(criteria, ({ set }) => ({
  getSearch: set('serch'),
  getListResOnboard: set('checkSearch'),
  setListRegion: set('listRegion'),
  setListRegionState: set('listRegionState'),
  getResetRM: set('resetRM'),
  getAllListOnboard: clearSearch,
  getClearLimit_Resign: clearSearch,
  getClearNotActive: clearSearch,
  getClearLow_Mining: clearSearch,
}))

export const {
  getSearch,
  getListResOnboard,
  setListRegion,
  setListRegionState,
  getResetRM,
  getAllListOnboard,
  getClearLimit_Resign,
  getClearNotActive,
  getClearLow_Mining,
} = RegionSlice.actions
export const regionReducer = RegionSlice.reducer
