import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type {
  BasicUserInfo,
  BlockInfo,
  BodyRuleTitle,
  CommonItem,
  DetailUserInfo,
  PermissionResource,
  RoleTitleDTO,
  RuleTitle,
} from '#/api/loginTypes'
import { sessionEnded } from '#/store/sessionEnded'

type UserState = {
  basicUserInfo?: BasicUserInfo
  /** The user counts as logged in as soon as this field is set. */
  detailUserInfo?: DetailUserInfo
  blocks?: BlockInfo[]
  listBlocks: BlockInfo[]
  userPermissions: PermissionResource[]
  commons: Record<string, CommonItem[]>
  roleUser: { listRole: RoleTitleDTO[] }
  bodyRuleTitle: BodyRuleTitle[]
  listRuleTitle: RuleTitle[]
  /** True if the user is not allowed to use the `SaleManager` component, despite the property's name. */
  permissionSale: boolean
  errorTitle: string
  /** True while the message about the expired session is shown. */
  isSessionExpired: boolean
}

const initialState: UserState = {
  listBlocks: [],
  userPermissions: [],
  commons: {},
  roleUser: { listRole: [] },
  bodyRuleTitle: [],
  listRuleTitle: [],
  permissionSale: false,
  errorTitle: '',
  isSessionExpired: false,
}

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUser: (state, { payload }: PayloadAction<Partial<UserState>>) => ({ ...state, ...payload }),
    setListRoleUser(state, { payload }: PayloadAction<{ listTitle: RoleTitleDTO[] }>) {
      state.roleUser.listRole = payload.listTitle.filter(
        ({ division }) => division === 'SME' || division === 'CIB',
      )
    },
    readSessionExpired(state) {
      state.isSessionExpired = false
    },
  },
  extraReducers: builder =>
    builder.addCase(sessionEnded, (_, { payload }) => ({
      ...initialState,
      isSessionExpired: payload.isExpired,
    })),
})

export const { setUser, setListRoleUser, readSessionExpired } = userSlice.actions
export const userReducer = userSlice.reducer
