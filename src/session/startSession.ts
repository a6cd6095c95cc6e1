import { apiClient } from '#/api/apiClient'
import type { AppError } from '#/api/appError'
import { handleException, toAppError } from '#/api/createAppError'
import { loginAPI } from '#/api/loginAPI'
import type { BlockInfo, CommonItem, PermissionResource } from '#/api/loginTypes'
import { clearTracking, saveTrackingToDB } from '#/database/tracking'
import { storage } from '#/platform/device/storage'
import { fetchSharedCode } from '#/platform/runtime/sharedCode'
import { store } from '#/store/store'
import { saveTrackingV2 } from '#/store/usageLog'
import { Ghilog, SetLoginTime } from '#/store/usageLogSlice'
import { AppConstants } from '#/utils/constants'
import { endSession } from './endSession'
import { localTimeout } from './localTimeout'
import { fetchFunctionMenu } from './tabBarNavigatorSlice'
import { parseBodyForTitleApi } from './titleRules'
import { setListRoleUser, setUser } from './userSlice'

const { dispatch } = store

/** Callbacks that let other features prepare their data during login. */
export type LoginSteps = {
  /** Called once per login, with the code of the preselected division, such as "SME". */
  onBlock: (block: string) => void
  onMenu: () => void
  onPermissions: (permissions: PermissionResource[]) => void
}

/** Logs in and loads the data that all screens need. If a required request fails, the session ends. */
export async function startSession(userName: string, password: string, steps: LoginSteps) {
  try {
    apiClient.setAuthorization(await loginAPI.login(userName, password))
    apiClient.startActionRefreshToken(loginAPI.refreshToken)
    // Preload the JavaScript that the screens share. If this fails, the first screen tries again.
    fetchSharedCode().catch(handleException)

    const basicUserInfo = await loginAPI.getBasicUserInfo()
    dispatch(setUser({ basicUserInfo }))
    const detailUserInfo = await loginAPI.getDetailUserInfo(basicUserInfo.hrsCode)
    const blocks = await loginAPI.getBlocksOfUser()
    const block = getInitialBlock(blocks)
    dispatch(setUser({ blocks }))
    steps.onBlock(block)
    await dispatch(fetchFunctionMenu()).unwrap()

    steps.onMenu()
    trackLogin(basicUserInfo.username, basicUserInfo.fullName)
    const [commons, userPermissions] = await Promise.all([
      loginAPI.getCommons(),
      loginAPI.userPermission(),
      checkManager(),
    ])
    dispatch(setUser({ commons: groupByCategory(commons.content), userPermissions }))
    steps.onPermissions(userPermissions)
    loadTitles(basicUserInfo.hrsCode)

    localTimeout.start(() => endSession({ isExpired: true }), basicUserInfo.username)
    storage.setItem(AppConstants.ASYNC_STORAGE_KEY.PREV_USER_NAME, basicUserInfo.username)
    dispatch(SetLoginTime(Date.now()))
    dispatch(setUser({ detailUserInfo }))
  } catch (error) {
    endSession()
    throw toAppError(error)
  }
}

/**
 * Returns the division that is selected after the login: "SME" if the user belongs to it, otherwise the
 * user's first division. Throws an error if the user belongs to neither "SME" nor "CIB".
 */
function getInitialBlock(blocks: BlockInfo[]) {
  const codes = blocks.map(({ code }) => code)
  if (!codes.includes('SME') && !codes.includes('CIB')) {
    const error: AppError = { code: 403, message: 'Tài khoản không thuộc khối SME hoặc CIB' }
    throw error
  }
  return codes.includes('SME') ? 'SME' : (codes[0] ?? '')
}

function groupByCategory(items: CommonItem[]) {
  const commons: Record<string, CommonItem[]> = {}
  for (const item of items) {
    const category = commons[item.commonCategoryCode] ?? []
    category.push(item)
    commons[item.commonCategoryCode] = category
  }
  return commons
}

// The requests below may fail without interrupting the login.

async function checkManager() {
  try {
    dispatch(setListRoleUser(await loginAPI.checkManager()))
  } catch {}
}

async function trackLogin(userName: string, fullName: string) {
  const record = saveTrackingV2(userName, fullName, 'Login', 'Đăng nhập')
  try {
    await clearTracking()
    await saveTrackingToDB(record)
    dispatch(
      Ghilog(await loginAPI.saveTracking([{ ...record, startTime: Date.now(), loginTime: Date.now() }])),
    )
  } catch {}
}

async function loadRules(hrsCode: string) {
  const bodyRuleTitle = parseBodyForTitleApi((await loginAPI.getAccountTypes(hrsCode)).content)
  dispatch(setUser({ bodyRuleTitle }))
  return loginAPI.getTitle(bodyRuleTitle)
}

/** Loads the user's permission rules for the sales screens. The rules depend on the user's job titles. */
export async function loadTitles(hrsCode: string) {
  dispatch(setUser({ errorTitle: '' }))
  try {
    // Store the divisions and the permission rules together, because the rules refer to the divisions.
    const [{ content: listBlocks }, rules] = await Promise.all([loginAPI.getBlocks(), loadRules(hrsCode)])
    const hasRules = rules.length > 0
    dispatch(
      setUser({
        listBlocks,
        permissionSale: !hasRules,
        errorTitle: '',
        ...(hasRules && { listRuleTitle: rules }),
      }),
    )
  } catch (error) {
    dispatch(setUser({ errorTitle: toAppError(error).message }))
  }
}
