import { createListFilterSlice } from '#/store/createListFilterSlice'

const criteria = {
  /** Search text of the branch picker. */
  serch: '',
  /** Codes ticked in the open branch picker. They don't filter the lists yet. */
  listRegion: [] as string[],
  /** Codes of the branches that the lists are filtered by. */
  listRegionState: [] as string[],
  /** Set when the user confirms the branch picker. The search panel then clears the selected RMs. */
  resetRM: false,
}

const clearSearch = (state: typeof criteria) => {
  state.serch = ''
}

/** Branch filter that several sale management lists share, and the state of its picker. */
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
