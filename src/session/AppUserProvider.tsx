import { createContext, type ReactNode, use, useEffect, useEffectEvent } from 'react'
import { apiClient } from '#/api/apiClient'
import type { BasicUserInfo, BlockInfo, BodyRuleTitle, DetailUserInfo, RuleTitle } from '#/api/loginTypes'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { translate } from '#/i18n/translate'
import { storage } from '#/platform/device/storage'
import { onAppActive } from '#/platform/runtime/appState'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { endSession } from './endSession'
import { localTimeout } from './localTimeout'
import { type LoginSteps, startSession } from './startSession'
import { readSessionExpired } from './userSlice'

type AppUser = {
  onLogin: (userName: string, password: string) => Promise<void>
  onLogout: () => void
  getPrevUserLogin: () => Promise<string | null>
  getBasiclUserLoginInfo: () => BasicUserInfo | undefined
  getDetailUserLoginInfo: () => DetailUserInfo | undefined
  getBlockByRm: () => BlockInfo[] | undefined
  getListBlocks: () => BlockInfo[]
  getBodyRuleTitle: () => BodyRuleTitle[]
  getListRuleTitle: () => RuleTitle[]
  getPermissionSale: () => boolean
  getErrorTitle: () => string
}

const UserContext = createContext<AppUser | undefined>(undefined)

/** Provides the logged-in user, and the functions for login and logout. */
export function AppUserProvider({ loginSteps, children }: { loginSteps: LoginSteps; children: ReactNode }) {
  const user = useAppSelector(state => state.userSlice)
  useEffect(() => onAppActive(resume), [])
  useCloseDialogsOnLogout()

  const appUser: AppUser = {
    onLogin: (userName, password) => startSession(userName, password, loginSteps),
    onLogout: () => endSession(),
    getPrevUserLogin: () => storage.getItem(AppConstants.ASYNC_STORAGE_KEY.PREV_USER_NAME),
    getBasiclUserLoginInfo: () => user.basicUserInfo,
    getDetailUserLoginInfo: () => user.detailUserInfo,
    getBlockByRm: () => user.blocks,
    getListBlocks: () => user.listBlocks,
    getBodyRuleTitle: () => user.bodyRuleTitle,
    getListRuleTitle: () => user.listRuleTitle,
    getPermissionSale: () => user.permissionSale,
    getErrorTitle: () => user.errorTitle,
  }
  return <UserContext value={appUser}>{children}</UserContext>
}

export function useAppUser() {
  const user = use(UserContext)
  if (!user) throw new Error('useAppUser must be used inside AppUserProvider')
  return user
}

/**
 * Checks the session when the app becomes active again, because timers stop in the background on Android, and
 * run only once a minute in a hidden browser window.
 */
function resume() {
  // If the session has timed out, end it before `apiClient` requests a new token.
  localTimeout.check()
  apiClient.appBecomeForeGround()
}

/** After logout, closes all dialogs of the previous user. If the session has expired, shows a message. */
function useCloseDialogsOnLogout() {
  const isLoggedIn = useAppSelector(state => state.userSlice.detailUserInfo !== undefined)
  const isSessionExpired = useAppSelector(state => state.userSlice.isSessionExpired)
  const dispatch = useAppDispatch()
  const { showDialog, hideDialog, closeBottomSheet } = useDialog()
  const leave = useEffectEvent(() => {
    closeBottomSheet()
    hideDialog()
    if (!isSessionExpired) return
    showDialog({
      dialogType: 'info',
      title: translate('message'),
      message: translate('local_timeout'),
      buttonAccept: { label: translate('accept'), onPress: () => dispatch(readSessionExpired()) },
    })
  })
  useEffect(() => {
    if (!isLoggedIn) leave()
  }, [isLoggedIn])
}
