import { buildConfig } from '#/platform/runtime/buildConfig'

/** Settings of this build, such as server addresses. `LIVE` is "1" only in the production build. */
export const config = buildConfig

export const keycloakConfig = {
  clientId: buildConfig.CLIENT_ID,
  clientSecret: buildConfig.CLIENT_SECRET,
  grantType: buildConfig.GRANT_TYPE,
  refreshGrantType: 'refresh_token',
  permissionGrantType: 'urn:ietf:params:oauth:grant-type:uma-ticket',
  audience: buildConfig.AUDIENCE,
}

export const authenConfig = { appCode: 'CRM_APP_RM_SME' }

export const apiGeeConfig = { userName: buildConfig.APIGEE_USERNAME, password: buildConfig.APIGEE_PASSWORD }

/** The session ends after `TIME_OUT` seconds without user input. */
export const sessionConfig = { TIME_OUT: 900 }

/** `TIME_OUT` is the default time limit for a single request, in milliseconds. */
export const apiServiceConfig = { TIME_OUT: 100_000, NUMBER_RETRY_REFRESH_TOKEN: 3 }
