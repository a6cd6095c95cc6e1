import { createListFilterSlice } from '#/store/createListFilterSlice'

const criteria = {
  /** Search text of the branch picker. */
  serch: '',
  /** Codes of the branches ticked in the branch picker. Confirming copies them to `listRegionState`. */
  listRegion: [] as string[],
  /** Codes of the branches that the lists are filtered by. */
  listRegionState: [] as string[],
  /** Set when the user confirms the branch picker. The search panel then clears the selected RMs. */
  resetRM: false,
}

const clearSearch = (state: typeof criteria) => {
  state.serch = ''
}

/** State of the branch picker. The selected branches filter several lists. */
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
