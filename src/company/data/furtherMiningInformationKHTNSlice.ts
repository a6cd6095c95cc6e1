import { createFurtherMiningSlice } from './createFurtherMiningSlice'

/** The contacts stay empty here: a lead's record brings its own. */
export const furtherMiningInformationKHTNSlice = createFurtherMiningSlice('furtherMiningInformationKHTNSlice')

export const { getcheckCallApiV3: getcheckCallApiKHTNV3 } = furtherMiningInformationKHTNSlice.actions
export const furtherMiningInformationKHTNReducer = furtherMiningInformationKHTNSlice.reducer
