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
  /** The RM's list of support requests, and its search criteria. */
  listOnboardSupport: [] as OnboardSupportRequest[],
  onboardSupportFetchRequest: {} as Partial<OnboardSupportListRequest>,
  /** The manager's list of support requests, and its search criteria. */
  listOnboardSupportApprove: [] as OnboardSupportRequest[],
  onboardSupportApproveFetchRequest: {} as Partial<OnboardSupportListRequest>,

  /** The support request shown on the detail screen. */
  requestSupportInfo: noRequest,
  updateRequestSupportParams: {} as Partial<Corrections>,
  /** While true, a loading indicator covers the detail screen. */
  isLoadingUpdateDetail: false,

  serviceCADetailResponse: noServices,
  updateParamCARequest: {} as CADraft,
  /** Whether all required contract documents are uploaded. */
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
