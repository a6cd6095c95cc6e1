import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { AppConstants } from '#/utils/constants'
import { clearSaleFlowState, setAccount } from '../saleFlowSlice'
import { isSameId, type StoredId } from '../saleFlowTypes'
import { defaultIdentity, type PageKind, type RoleHolder, roleText } from './roleHolder'
import { selectRoleApi } from './selectRoleApi'

const { keys } = AppConstants

/** The holders in the form, one of each role. */
const emptyForm = {
  legalRepresentative: { ...defaultIdentity, role: keys.legalRepresentative } as RoleHolder,
  authorizedRepresentative: { ...defaultIdentity, role: keys.authorizedRepresentative } as RoleHolder,
  chiefAccountant: { ...defaultIdentity, role: keys.chiefAccountant } as RoleHolder,
  authorizedChiefAccountant: { ...defaultIdentity, role: keys.authorizedChiefAccountant } as RoleHolder,
  accountant: { ...defaultIdentity, role: keys.accountant } as RoleHolder,
}

const noHolders = {
  /** As the back end has them. */
  listIdentify: [] as RoleHolder[],
  loadingIndentify: false,
  responseErrListId: { error: '' },
}

const initialState = {
  ...emptyForm,
  ...noHolders,
  /** The opening file that the list belongs to. */
  accountId: undefined as StoredId,
  typeOfPageAddRole: 'pageRepresentative' as PageKind,
}
type State = typeof initialState

export const fetchListIndetify = createAppAsyncThunk(
  'selectRole/fetchListIndetify',
  selectRoleApi.getListIdentifyPaper,
)

/** Nobody may sign for another customer. */
const takeUp = (state: State, accountId: StoredId) =>
  isSameId(accountId, state.accountId) ? state : { ...state, ...noHolders, accountId }

const slotOf = (role: number | undefined) => slots.find(slot => keys[slot] === role)

const slots = [
  'legalRepresentative',
  'authorizedRepresentative',
  'chiefAccountant',
  'authorizedChiefAccountant',
  'accountant',
] as const

const selectRoleSlice = createSlice({
  name: 'selectRole',
  initialState,
  reducers: {
    setRole(state, { payload }: PayloadAction<{ type: number | undefined; data: RoleHolder }>) {
      const slot = slotOf(payload.type)
      if (slot) state[slot] = payload.data
    },
    setAllRoleToDefault: state => ({ ...state, ...emptyForm }),
    setTypeOfPageAddRole(state, { payload }: PayloadAction<PageKind>) {
      state.typeOfPageAddRole = payload
    },
    setIdentifyPaper(state, { payload }: PayloadAction<RoleHolder[]>) {
      state.listIdentify = payload
    },
    removeIdentifyPaper(state, { payload }: PayloadAction<RoleHolder['id'][]>) {
      state.listIdentify = state.listIdentify.filter(({ id }) => !payload.includes(id))
    },
    resetListIdentify(state) {
      state.listIdentify = []
      state.responseErrListId = noHolders.responseErrListId
    },
  },
  extraReducers: builder =>
    builder
      .addCase(setAccount, (state, { payload }) => takeUp(state, payload.id))
      .addCase(clearSaleFlowState, state => takeUp(state, undefined))
      .addCase(fetchListIndetify.pending, (state, { meta }) => ({
        ...takeUp(state, meta.arg.onBoardingAccountId),
        loadingIndentify: true,
      }))
      .addCase(fetchListIndetify.fulfilled, (state, { meta, payload }) => {
        if (!isSameId(meta.arg.onBoardingAccountId, state.accountId)) return
        Object.assign(state, noHolders, {
          listIdentify: payload.map(holder => ({ ...holder, roleName: roleText(holder.role) })),
        })
      })
      .addCase(fetchListIndetify.rejected, (state, { error, meta }) => {
        if (!isSameId(meta.arg.onBoardingAccountId, state.accountId)) return
        Object.assign(state, noHolders, { responseErrListId: { error: error.message } })
      }),
})

/** The holder of a role in the form. */
export const holderInForm = (state: State, role: number | undefined): RoleHolder => {
  const slot = slotOf(role)
  return slot ? state[slot] : {}
}

export const {
  setRole,
  setAllRoleToDefault,
  setTypeOfPageAddRole,
  setIdentifyPaper,
  removeIdentifyPaper,
  resetListIdentify,
} = selectRoleSlice.actions
export const selectRoleReducer = selectRoleSlice.reducer
