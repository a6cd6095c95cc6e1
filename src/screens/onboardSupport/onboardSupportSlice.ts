import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type {
  CADraft,
  Corrections,
  OnboardSupportListRequest,
  OnboardSupportRequest,
  ServiceCADetail,
} from './onboardSupportTypes'

export const noRequest: OnboardSupportRequest = { infoApproves: [] }

const noServices: ServiceCADetail = {
  codePackageService: '',
  lstCorpUserInfo: [],
  infoAccountNumbers: [],
  receiveFrequency: '',
}

const initialState = {
  /** The RM's list and what it was last searched by. */
  listOnboardSupport: [] as OnboardSupportRequest[],
  onboardSupportFetchRequest: {} as Partial<OnboardSupportListRequest>,
  /** The manager's list and what it was last searched by. */
  listOnboardSupportApprove: [] as OnboardSupportRequest[],
  onboardSupportApproveFetchRequest: {} as Partial<OnboardSupportListRequest>,

  /** The request that is open. */
  requestSupportInfo: noRequest,
  updateRequestSupportParams: {} as Partial<Corrections>,
  /** Whether its status is being changed. */
  isLoadingUpdateDetail: false,

  serviceCADetailResponse: noServices,
  updateParamCARequest: {} as CADraft,
  /** Whether the documents of its CA registration are complete. */
  enableSendRequestCA: false,
}

type State = typeof initialState

const set =
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload
  }

const onboardSupportSlice = createSlice({
  name: 'onboardSupport',
  initialState,
  reducers: {
    setOnboardSupportList: set('listOnboardSupport'),
    setOnboardSupportListApprove: set('listOnboardSupportApprove'),
    setFetchRequest: set('onboardSupportFetchRequest'),
    setFetchRequestApprove: set('onboardSupportApproveFetchRequest'),
    setDetailInfo: set('requestSupportInfo'),
    setCAServiceInfo: set('serviceCADetailResponse'),
    setUpdateRequestSupportParams: set('updateRequestSupportParams'),
    toggleLoadingDetail: set('isLoadingUpdateDetail'),
    toggleEnableSendRequestCA: set('enableSendRequestCA'),
    setUpdateParamCARequest: set('updateParamCARequest'),
    clearUpdateParamCA(state) {
      state.updateParamCARequest = {}
    },
  },
})

export const {
  setOnboardSupportList,
  setOnboardSupportListApprove,
  setFetchRequest,
  setFetchRequestApprove,
  setDetailInfo,
  setCAServiceInfo,
  setUpdateRequestSupportParams,
  toggleLoadingDetail,
  toggleEnableSendRequestCA,
  setUpdateParamCARequest,
  clearUpdateParamCA,
} = onboardSupportSlice.actions
export const onboardSupportReducer = onboardSupportSlice.reducer
