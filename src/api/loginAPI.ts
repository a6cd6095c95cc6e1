/*
 * Sends the requests for login, user data, menus and the usage log, and passes the answers through
 * readers, so that callers get converted values instead of raw JSON. `login` and `refreshToken`
 * share `requestToken`, while the other calls use `apiClient` directly. An empty answer is an
 * error where `rejectEmpty` or a plain record reader handles it. Elsewhere it becomes an empty
 * list, page or record.
 */
import type { UsageRecord } from '#/database/usageRecord'
import { encodeBase64 } from '#/utils/base64'
import { apiClient, type Token } from './apiClient'
import { invalidResponseError } from './appError'
import { apiGeeConfig, authenConfig, config, keycloakConfig } from './config'
import { deviceRecord } from './deviceRecord'
import { ApiEndpoints } from './endpoints'
import {
  asAccountType,
  asBasicUserInfo,
  asBlock,
  asCommonItem,
  asDetailUserInfo,
  asMenuItem,
  asPermission,
  asRoleTitle,
  asRuleTitle,
  asUsageRecord,
  type BodyRuleTitle,
  type StoredUsageRecord,
} from './loginTypes'
import { ALL_ROWS, asCount, asList, asNothing, asPage, asRecord, asText, orEmpty } from './readers'
import { withId } from './withId'

const formHeaders = { 'Content-Type': 'application/x-www-form-urlencoded' }

function formEncode(fields: Record<string, string>) {
  const pairs = Object.entries(fields)
  // Names and values are escaped before joining, so a password such as "a&b=c" is sent as
  // "a%26b%3Dc" and can't split into extra fields.
  return pairs.map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`).join('&')
}

/** Throws an error if the response has no body, so that the login doesn't continue without the data. */
function rejectEmpty(body: unknown) {
  // `null`, undefined and "" stop here, because `asList` would turn them into []. A real empty
  // array is truthy and passes, so "no entries" stays different from "no answer".
  if (!body) throw invalidResponseError()
  return body
}

/**
 * Missing fields don't fail here: texts become "" and `expires_in` becomes 0.
 */
const asToken = asRecord({
  access_token: asText,
  token_type: asText,
  expires_in: asCount,
  refresh_token: asText,
})

async function requestToken(grant: Record<string, string>): Promise<Token> {
  const { userName, password } = apiGeeConfig
  // The client fields come after the spread, so they win over fields of the same name in `grant`.
  const body = formEncode({
    ...grant,
    client_id: keycloakConfig.clientId,
    client_secret: keycloakConfig.clientSecret,
  })
  const Authorization = `Basic ${encodeBase64(`${userName}:${password}`)}`
  const headers = { ...formHeaders, Authorization }
  const token = asToken(await apiClient.post(ApiEndpoints.MS_AUTH.LOGIN, body, { headers }))
  // `asText` turns a missing token into "", so only this check keeps an answer without a token
  // from counting as a login.
  if (!token.access_token) throw invalidResponseError()
  return token
}

export const loginAPI = {
  // `deviceRecord` is read at the time of the call. Until `gatherDeviceRecord` has finished, its
  // device fields are sent as empty strings.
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

  // The body carries the token passed in, while the header takes the one that `apiClient` holds at
  // the time of the call.
  logout: (token: string) =>
    apiClient
      .post(ApiEndpoints.MS_AUTH.LOGOUT, formEncode({ token }), {
        headers: { ...formHeaders, Authorization: apiClient.getToken() },
      })
      .then(asNothing),

  userPermission: () =>
    apiClient
      .post(
        ApiEndpoints.MS_AUTH.USER_PERMISSION,
        formEncode({
          audience: keycloakConfig.audience,
          response_mode: 'permissions',
          grant_type: keycloakConfig.permissionGrantType,
        }),
        { headers: formHeaders },
      )
      .then(rejectEmpty)
      .then(asList(asPermission)),

  getBasicUserInfo: () => apiClient.get(ApiEndpoints.MS_RM_PROFILE.USER_BASIC).then(asBasicUserInfo),

  getDetailUserInfo: (hrsCode: string) =>
    apiClient.get(withId(ApiEndpoints.MS_RM_PROFILE.USER_DETAIL, hrsCode)).then(asDetailUserInfo),

  getBlocksOfUser: () =>
    apiClient.get(ApiEndpoints.MS_RM_PROFILE.USER_BLOCKS).then(rejectEmpty).then(asList(asBlock)),

  getFunctionMenu: () =>
    apiClient.get(ApiEndpoints.MS_ADMIN.FUNCTION_MENU).then(rejectEmpty).then(asList(asMenuItem)),

  // `ALL_ROWS` asks for the whole list in one page, so callers needn't load further pages.
  getCommons: () =>
    apiClient
      .get(ApiEndpoints.MS_CATEGORY.COMMON_CATEGORY, { size: ALL_ROWS })
      .then(rejectEmpty)
      .then(asPage(asCommonItem)),

  // Loads only the first 20 blocks, by descending code.
  getBlocks: () =>
    apiClient
      .get(ApiEndpoints.MS_CATEGORY.BLOCKS, { page: 0, size: 20, sort: 'code,desc' })
      .then(asPage(asBlock)),

  // An empty answer is read as {}, which gives `listTitle: []`.
  checkManager: () =>
    apiClient
      .get(ApiEndpoints.MS_RM_PROFILE.CHECK_MANAGER)
      .then(orEmpty(asRecord({ listTitle: asList(asRoleTitle) }))),

  getAccountTypes: (hrsCode: string) =>
    apiClient
      .get(ApiEndpoints.MS_RM_PROFILE.EMPLOYEE_ACCOUNT_TYPE, { isActive: true, hrsCode, page: 0, size: 100 })
      .then(asPage(asAccountType)),

  getTitle: (rules: BodyRuleTitle[]) =>
    apiClient.post(ApiEndpoints.MS_SALE.GET_TITLE, rules, { timeout: 20_000 }).then(asList(asRuleTitle)),

  /** Saves which features of the app the user has opened, and when. Resolves to the saved records. */
  saveTracking: (records: (UsageRecord | StoredUsageRecord)[]) =>
    apiClient.post(ApiEndpoints.MS_CATEGORY.USER_TRACING, records).then(asList(asUsageRecord)),
}
