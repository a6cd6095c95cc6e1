import { createFurtherMiningSlice } from './createFurtherMiningSlice'

/** Store slice with the additional information about leads. */
export const furtherMiningInformationKHTNSlice = createFurtherMiningSlice('furtherMiningInformationKHTNSlice')

export const { getcheckCallApiV3: getcheckCallApiKHTNV3 } = furtherMiningInformationKHTNSlice.actions
export const furtherMiningInformationKHTNReducer = furtherMiningInformationKHTNSlice.reducer
