import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppError } from '#/api/appError'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { AppConstants } from '#/utils/constants'
import { type BranchDomainDTO, type BranchRmDTO, dashboardApi } from './dashboardApi'

/** The units that the user may see and the RMs who work there. */
export const getBranchesByDomain = createAppAsyncThunk(
  'dashboard/getBranchesByDomain',
  async (_, { getState }) => {
    const permission = getState().userSlice.userPermissions.find(
      ({ rsname }) => rsname === AppConstants.RS_NAME.KH360,
    )
    const data = await dashboardApi.fetchBranchesByDomain({ rsId: permission?.rsid ?? '', scope: 'VIEW' })
    const branchCodes = data.map(({ code }) => code)
    const listRmSME = await dashboardApi.GetRMInBranches({ blockCode: 'SME', branchCodes })
    const listRmCIB = await dashboardApi.GetRMInBranches({ blockCode: 'CIB', branchCodes })
    return { data, listRmSME, listRmCIB }
  },
)

type BranchDomains = {
  loading: boolean
  error?: AppError
  data: BranchDomainDTO[]
  listRmSME: BranchRmDTO[]
  listRmCIB: BranchRmDTO[]
}

const branchDomains: BranchDomains = { loading: true, data: [], listRmSME: [], listRmCIB: [] }

/** What the tabs of the dashboard share; `TypeDashboard` is the block that all of them show. */
const dashboardSlice = createSlice({
  name: 'dashboardChart',
  initialState: { TypeDashboard: '', branchDomains },
  reducers: {
    setTypeDashboard(state, { payload }: PayloadAction<string>) {
      state.TypeDashboard = payload
    },
  },
  extraReducers: builder =>
    builder
      .addCase(getBranchesByDomain.pending, state => {
        state.branchDomains.loading = true
        state.branchDomains.error = undefined
      })
      .addCase(getBranchesByDomain.fulfilled, (state, { payload }) => {
        state.branchDomains = { loading: false, ...payload }
      })
      .addCase(getBranchesByDomain.rejected, (state, { error }) => {
        state.branchDomains.loading = false
        state.branchDomains.error = error
      }),
})

export const { setTypeDashboard } = dashboardSlice.actions
export const dashboardReducer = dashboardSlice.reducer
