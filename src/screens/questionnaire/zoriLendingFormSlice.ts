import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Code, EvidenceEntry, LendingRecord } from './questionnaireTypes'

const initialState = {
  updateParams: {} as LendingRecord,
  /** False while there are unsaved answers. Null if there are no answers yet. */
  isSave: null as boolean | null,
  opportunityQuestionsStatus: '',
  code: '' as Code,
  zoriCode: '' as Code,
  /** The manager's note on what the RM must add to the questionnaire. */
  note: '',
  id: '' as Code,
  /** Files shown by the preview screen. */
  filePreview: [] as EvidenceEntry[],
  filePreviewSelected: 0,
}

/** Holds the lending questionnaire that the user is viewing or editing. */
const zoriLendingFormSlice = createSlice({
  name: 'zoriLendingForm',
  initialState,
  reducers: {
    setUpdateParams(state, { payload }: PayloadAction<LendingRecord>) {
      state.updateParams = payload
      state.isSave = false
    },
    clearUpdateParams(state) {
      const { updateParams, note, isSave, opportunityQuestionsStatus, id } = initialState
      Object.assign(state, { updateParams, note, isSave, opportunityQuestionsStatus, id })
    },
    setStatusSaved(state, { payload }: PayloadAction<boolean>) {
      state.isSave = payload
    },
    setOpportunityQuestionsStatus(state, { payload }: PayloadAction<string>) {
      state.opportunityQuestionsStatus = payload
    },
    setCode(state, { payload }: PayloadAction<Code>) {
      state.code = payload
    },
    setId(state, { payload }: PayloadAction<Code>) {
      state.id = payload
    },
    setZoriCode(state, { payload }: PayloadAction<Code>) {
      state.zoriCode = payload
    },
    setNote(state, { payload }: PayloadAction<string>) {
      state.note = payload
    },
    setFilePreview(state, { payload }: PayloadAction<EvidenceEntry[]>) {
      state.filePreview = payload
    },
    setPositionFilePreView(state, { payload }: PayloadAction<number>) {
      state.filePreviewSelected = payload
    },
    updateFilePreview(state, { payload }: PayloadAction<EvidenceEntry>) {
      state.filePreview = state.filePreview.map(file =>
        file.ecmFileId === payload.ecmFileId ? payload : file,
      )
    },
  },
})

export const {
  setUpdateParams,
  clearUpdateParams,
  setStatusSaved,
  setOpportunityQuestionsStatus,
  setCode,
  setId,
  setZoriCode,
  setNote,
  setFilePreview,
  setPositionFilePreView,
  updateFilePreview,
} = zoriLendingFormSlice.actions
export const zoriLendingFormReducer = zoriLendingFormSlice.reducer
