import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { FurtherMiningInfoDTO, LeadCorpContact } from './furtherMiningTypes'

const initialState = {
  /**
   * Additional information about companies, by business registration number. Each company has its own entry,
   * so that a late response can't be shown for another company.
   */
  data: {} as Record<string, FurtherMiningInfoDTO>,
  /** Contact persons by tax code. */
  dataTTLH: {} as Record<string, LeadCorpContact[]>,
  /** Set this to true to reload the company's additional information. */
  loadingData: false,
  /** Set this to true to reload the contact persons. */
  loadingNLH: false,
  /** True once the notes have been requested. To reload the notes after a change, set this to false. */
  checkCallApiV3: false,
}

/** Creates a store slice for additional information about companies. */
export function createFurtherMiningSlice<Name extends string>(name: Name) {
  return createSlice({
    name,
    initialState,
    reducers: {
      getDataDetailInfo(
        state,
        { payload }: PayloadAction<{ businessRegistrationNumber: string; record: FurtherMiningInfoDTO }>,
      ) {
        state.data[payload.businessRegistrationNumber] = payload.record
      },
      getdataTTLH(state, { payload }: PayloadAction<{ taxCode: string; contacts: LeadCorpContact[] }>) {
        state.dataTTLH[payload.taxCode] = payload.contacts
      },
      getloadingData(state, { payload }: PayloadAction<boolean>) {
        state.loadingData = payload
      },
      getloadingNLH(state, { payload }: PayloadAction<boolean>) {
        state.loadingNLH = payload
      },
      getcheckCallApiV3(state, { payload }: PayloadAction<boolean>) {
        state.checkCallApiV3 = payload
      },
    },
  })
}
