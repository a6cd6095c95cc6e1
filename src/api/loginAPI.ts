import { translate } from '#/i18n/translate'
import { encodeBase64 } from '#/utils/base64'
import { apiClient, type Token } from './apiClient'
import type { AppError } from './appError'
import { apiGeeConfig, authenConfig, config, keycloakConfig } from './config'
import { deviceRecord } from './deviceRecord'
import { ApiEndpoints } from './endpoints'
import type {
  BasicUserInfo,
  BlockInfo,
  BodyRuleTitle,
  CommonItem,
  DetailUserInfo,
  EmployeeAccountType,
  FunctionMenuItem,
  PermissionResource,
  RoleTitleDTO,
  RuleTitle,
  UsageRecord,
} from './loginTypes'

type Page<Item> = { content: Item[] }

const EVERYTHING = 2_147_483_647

const formHeaders = { 'Content-Type': 'application/x-www-form-urlencoded' }

function formEncode(fields: Record<string, string>) {
  const pairs = Object.entries(fields)
  return pairs.map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`).join('&')
}

/** No session is built on an answer that says nothing. */
async function wellFormed<Answer>(request: Promise<Answer>) {
  const answer = await request
  if (typeof answer === 'object' && answer) return answer
  const error: AppError = { code: 500, message: translate('error_call_api') }
  throw error
}

function requestToken(grant: Record<string, string>) {
  const { userName, password } = apiGeeConfig
  const body = formEncode({
    ...grant,
    client_id: keycloakConfig.clientId,
    client_secret: keycloakConfig.clientSecret,
  })
  const Authorization = `Basic ${encodeBase64(`${userName}:${password}`)}`
  return wellFormed(
    apiClient.post<Token>(ApiEndpoints.MS_AUTH.LOGIN, body, { headers: { ...formHeaders, Authorization } }),
  )
}

export const loginAPI = {
  login: (username: string, password: string) =>
    requestToken({
      grant_type: keycloakConfig.grantType,
      username,
      password,
      application_code: authenConfig.appCode,
      version: config.VERSION,
      device_time: new Date().toISOString(),
      ...deviceRecord,
    }),

  refreshToken: (refreshToken: string) =>
    requestToken({ grant_type: keycloakConfig.refreshGrantType, refresh_token: refreshToken }),

  logout: (token: string) =>
    apiClient.post(ApiEndpoints.MS_AUTH.LOGOUT, formEncode({ token }), {
      headers: { ...formHeaders, Authorization: apiClient.getToken() },
    }),

  userPermission: () =>
    wellFormed(
      apiClient.post<PermissionResource[]>(
        ApiEndpoints.MS_AUTH.USER_PERMISSION,
        formEncode({
          audience: keycloakConfig.audience,
          response_mode: 'permissions',
          grant_type: keycloakConfig.permissionGrantType,
        }),
        { headers: formHeaders },
      ),
    ),

  getBasicUserInfo: () => wellFormed(apiClient.get<BasicUserInfo>(ApiEndpoints.MS_RM_PROFILE.USER_BASIC)),

  getDetailUserInfo: (hrsCode: string) =>
    wellFormed(
      apiClient.get<DetailUserInfo>(
        `${ApiEndpoints.MS_RM_PROFILE.USER_DETAIL}${encodeURIComponent(hrsCode)}`,
      ),
    ),

  getBlocksOfUser: () => wellFormed(apiClient.get<BlockInfo[]>(ApiEndpoints.MS_RM_PROFILE.USER_BLOCKS)),

  getFunctionMenu: () => wellFormed(apiClient.get<FunctionMenuItem[]>(ApiEndpoints.MS_ADMIN.FUNCTION_MENU)),

  getCommons: () =>
    wellFormed(
      apiClient.get<Page<CommonItem>>(ApiEndpoints.MS_CATEGORY.COMMON_CATEGORY, { size: EVERYTHING }),
    ),

  getBlocks: () =>
    apiClient.get<Page<BlockInfo>>(ApiEndpoints.MS_CATEGORY.BLOCKS, { page: 0, size: 20, sort: 'code,desc' }),

  checkManager: () => apiClient.get<{ listTitle?: RoleTitleDTO[] }>(ApiEndpoints.MS_RM_PROFILE.CHECK_MANAGER),

  getAccountTypes: (hrsCode: string) =>
    apiClient.get<Page<EmployeeAccountType>>(ApiEndpoints.MS_RM_PROFILE.EMPLOYEE_ACCOUNT_TYPE, {
      isActive: true,
      hrsCode,
      page: 0,
      size: 100,
    }),

  getTitle: (rules: BodyRuleTitle[]) =>
    apiClient.post<RuleTitle[]>(ApiEndpoints.MS_SALE.GET_TITLE, rules, { timeout: 20_000 }),

  /** Resolves with the stored records, the new open one first. */
  saveTracking: (records: UsageRecord[]) =>
    apiClient.post<UsageRecord[]>(ApiEndpoints.MS_CATEGORY.USER_TRACING, records),
}
