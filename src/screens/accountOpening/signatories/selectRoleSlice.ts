/*
 * Keeps the signatories of one account-opening request, both as a list loaded from the server and
 * as one form entry per role. `accountId` records which request the list belongs to. Selecting or
 * loading another request empties the list first, and an answer for a request that is no longer
 * selected is dropped. The form entries have their own reset and aren't part of that switch.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { AppConstants } from '#/utils/constants'
import { clearSaleFlowState, setAccount } from '../saleFlowSlice'
import { isSameId, type StoredId } from '../saleFlowTypes'
import { defaultIdentity, type PageKind, type RoleHolder, roleText } from './roleHolder'
import { selectRoleApi } from './selectRoleApi'

const { keys } = AppConstants

/** The form's initial values: an empty signatory for each role. */
const emptyForm = {
  legalRepresentative: { ...defaultIdentity, role: keys.legalRepresentative } as RoleHolder,
  authorizedRepresentative: { ...defaultIdentity, role: keys.authorizedRepresentative } as RoleHolder,
  chiefAccountant: { ...defaultIdentity, role: keys.chiefAccountant } as RoleHolder,
  authorizedChiefAccountant: { ...defaultIdentity, role: keys.authorizedChiefAccountant } as RoleHolder,
  accountant: { ...defaultIdentity, role: keys.accountant } as RoleHolder,
}

/**
 * Spread wherever the list starts afresh, so the loading flag and the error are reset together
 * with it.
 */
const noHolders = {
  /** The signatories as saved on the server. */
  listIdentify: [] as RoleHolder[],
  loadingIndentify: false,
  responseErrListId: { error: '' },
}

const initialState = {
  ...emptyForm,
  ...noHolders,
  /** Id of the account-opening request that the signatories belong to. */
  accountId: undefined as StoredId,
  typeOfPageAddRole: 'pageRepresentative' as PageKind,
}
type State = typeof initialState

/**
 * The query passed to the thunk comes back as `meta.arg` in its actions, which lets the reducers
 * tell whose answer arrived.
 */
export const fetchListIndetify = createAppAsyncThunk(
  'selectRole/fetchListIndetify',
  selectRoleApi.getListIdentifyPaper,
)

/**
 * Selects the given account-opening request. Clears the list of signatories unless the request was already
 * selected.
 */
const switchAccount = (state: State, accountId: StoredId) =>
  isSameId(accountId, state.accountId) ? state : { ...state, ...noHolders, accountId }

/**
 * Returns undefined for a role without a form entry, which callers must handle.
 */
const formFieldOf = (role: number | undefined) => formFields.find(slot => keys[slot] === role)

/**
 * Each name must exist both in `keys` and in the state, because it is used to index both.
 */
const formFields = [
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
      const slot = formFieldOf(payload.type)
      if (slot) state[slot] = payload.data
    },
    setAllRoleToDefault: state => ({ ...state, ...emptyForm }),
    setTypeOfPageAddRole(state, { payload }: PayloadAction<PageKind>) {
      state.typeOfPageAddRole = payload
    },
    // Stores the list as given. Unlike a load from the server, this doesn't fill in `roleName`.
    setIdentifyPaper(state, { payload }: PayloadAction<RoleHolder[]>) {
      state.listIdentify = payload
    },
    // Takes several ids because deleting a chief accountant also removes the deputy.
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
      .addCase(setAccount, (state, { payload }) => switchAccount(state, payload.id))
      .addCase(clearSaleFlowState, state => switchAccount(state, undefined))
      .addCase(fetchListIndetify.pending, (state, { meta }) => ({
        ...switchAccount(state, meta.arg.onBoardingAccountId),
        loadingIndentify: true,
      }))
      .addCase(fetchListIndetify.fulfilled, (state, { meta, payload }) => {
        // If request 1 is still loading when the user selects request 2, the answer for 1 ends
        // here and can't fill the list of 2.
        if (!isSameId(meta.arg.onBoardingAccountId, state.accountId)) return
        // `noHolders` comes first to clear the loading flag and an earlier error; the new list
        // then overrides its empty one.
        Object.assign(state, noHolders, {
          listIdentify: payload.map(holder => ({ ...holder, roleName: roleText(holder.role) })),
        })
      })
      .addCase(fetchListIndetify.rejected, (state, { error, meta }) => {
        // A late failure must not put its error on the request that is selected now.
        if (!isSameId(meta.arg.onBoardingAccountId, state.accountId)) return
        // A failed load leaves the list empty, with the message in `responseErrListId`.
        Object.assign(state, noHolders, { responseErrListId: { error: error.message } })
      }),
})

/** Returns the `AddRole` form's signatory with the given role. */
export const holderInForm = (state: State, role: number | undefined): RoleHolder => {
  const slot = formFieldOf(role)
  // An unknown role gives a new empty object on each call, so its reference isn't stable between
  // calls.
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
