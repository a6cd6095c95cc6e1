import { createFurtherMiningSlice } from './createFurtherMiningSlice'

export const furtherMiningInformationSlice = createFurtherMiningSlice('furtherMiningInformationSlice')

export const { getcheckCallApiV3, getdataTTLH, getloadingNLH } = furtherMiningInformationSlice.actions
export const furtherMiningInformationReducer = furtherMiningInformationSlice.reducer
