import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { FurtherMiningInfoDTO, LeadCorpContact } from './furtherMiningTypes'

const initialState = {
  /** By business registration number, so that no company is shown or saved with what is known of another. */
  data: {} as Record<string, FurtherMiningInfoDTO>,
  /** By tax code. */
  dataTTLH: {} as Record<string, LeadCorpContact[]>,
  /** Raised by an editor that has saved the record or the contacts: the panel below loads them again. */
  loadingData: false,
  loadingNLH: false,
  /** Whether the notes were asked for. Whoever writes one lowers it, and they are asked for again. */
  checkCallApiV3: false,
}

/** What the panels of the further information and their editors share. */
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
