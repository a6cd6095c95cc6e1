import { existsSync } from 'node:fs'
import pkg from './package.json'

type Environment = Record<string, string | undefined>

/**
 * The app's default settings, for use with the stand-in server. A release must set them all as environment
 * variables.
 */
const standIn = (standInAddress: string) => ({
  BASE_URL: standInAddress,
  API_VERSION_1_0: 'v1.0/',
  API_VERSION_1_1: 'v1.1/',
  API_VERSION_2_0: 'v2.0/',
  API_VERSION_2_1: 'v2.1/',
  MS_AUTH: 'auth/',
  MS_ADMIN: 'admin/',
  MS_CATEGORY: 'category/',
  MS_BUSSINESS: 'business/',
  MS_RM_PROFILE: 'rm-profile/',
  MS_SALESP: 'sales/',
  MS_CUSTOMER: 'customer/',
  MS_RM_RELATIONSHIP: 'rm-relationship/',
  MS_ACTIVITY: 'activity/',
  MS_SALE: 'sale/',
  MS_WORKFLOW: 'workflow/',
  MS_CUSTOMER_ORG: 'customer-org/',
  MS_REPORT: 'report/',
  MS_KPI: 'kpi/',
  MS_FILE_MANAGEMENT: 'file-management/',
  CLIENT_ID: 'velquin-crm',
  CLIENT_SECRET: 'stand-in',
  GRANT_TYPE: 'password',
  AUDIENCE: 'velquin-crm',
  APIGEE_USERNAME: 'gateway',
  APIGEE_PASSWORD: 'stand-in',
  KEY_ENCRYPT_CUSTOMER_CODE: 'stand-in',
  TOKEN_ID_OCR: 'stand-in',
  TOKEN_KEY_OCR: 'stand-in',
  ACCESS_TOKEN_OCR: 'stand-in',
  SALES_HUB_URL: `${standInAddress}sales-hub`,
  SALES_HUB_WEB_VIEW: `${standInAddress}sales-hub/view/`,
  WEBVIEW_BANCAS: `${standInAddress}bancas/`,
  CRM_PORTAL_URL: 'https://crm.velquin.example',
  OFSAA_URL: 'https://ofsaa.velquin.example',
  TRADE_FINANCE_MAILBOX: 'tttm@velquin.example',
  IT_SUPPORT_MAILBOX: 'hotro.cntt@velquin.example',
  TOKEN_SECRET_SALE_HUB: 'stand-in',
})

/** Optional build settings, with their default values. */
const optional = { LIVE: '', IS_UAT: '', DEFAULT_LANGUAGE_CODE: 'vi', VERSION: pkg.version }

export type BuildConfig = ReturnType<typeof standIn> & typeof optional

const addresses = [
  'BASE_URL',
  'SALES_HUB_URL',
  'SALES_HUB_WEB_VIEW',
  'WEBVIEW_BANCAS',
  'CRM_PORTAL_URL',
  'OFSAA_URL',
  'UPDATES_URL',
]

/** The app appends paths to the values of these keys, so they must end in "/". */
const endInSlash = /^(BASE_URL|SALES_HUB_WEB_VIEW|WEBVIEW_BANCAS|MS_.+|API_VERSION_.+)$/

/**
 * Secrets that only the Android app needs. They are removed from the web build, where anyone could read them.
 */
const removedFromWeb = {
  TOKEN_SECRET_SALE_HUB: '',
  TOKEN_ID_OCR: '',
  TOKEN_KEY_OCR: '',
  ACCESS_TOKEN_OCR: '',
}

const isRelease = (env: Environment) => env.LIVE === '1' || env.IS_UAT === '1'

/** Returns the settings to include in the bundle for a platform. */
export function readBuildConfig(env: Environment, platform?: string): BuildConfig {
  const defaults = standIn(env.BASE_URL || '/')
  rejectKeys(
    'This must be "1" or not set',
    ['LIVE', 'IS_UAT'].filter(key => env[key] && env[key] !== '1'),
  )
  if (isRelease(env)) {
    const keys = Object.keys(defaults).filter(key => platform !== 'web' || !(key in removedFromWeb))
    requireKeys(env, 'A release', keys)
    rejectKeys(
      'A release needs https addresses, but these are not',
      addresses.filter(key => env[key] && !/^https:\/\/[^\s/]/i.test(env[key])),
    )
    rejectKeys(
      'This must end with "/"',
      keys.filter(key => endInSlash.test(key) && !env[key]?.endsWith('/')),
    )
    // The app adds a "/" to the end of `OFSAA_URL`.
    rejectKeys('This address must not end with "/"', env.OFSAA_URL?.endsWith('/') ? ['OFSAA_URL'] : [])
  }
  const values = Object.entries({ ...defaults, ...optional }).map(([key, value]) => [key, env[key] || value])
  return { ...Object.fromEntries(values), ...(platform === 'web' && removedFromWeb) }
}

/** Returns the settings for over-the-air updates, or undefined if they are turned off. */
export function readUpdates(env: Environment) {
  const {
    UPDATES_URL: url,
    UPDATES_CERTIFICATE_FILE: certificate = '',
    DEPLOYMENT_KEY: deploymentKey = '',
  } = env
  if (!url) return undefined
  requireKeys(env, 'A build with UPDATES_URL', ['UPDATES_CERTIFICATE_FILE', 'DEPLOYMENT_KEY'])
  requireFile(env, 'UPDATES_CERTIFICATE_FILE')
  return { url, certificate, deploymentKey }
}

/** Checks the settings that only an Android release needs, such as the signing key. */
export function checkAndroidRelease(env: Environment) {
  if (!isRelease(env)) return
  requireKeys(env, 'An Android release', [
    'VERSION_CODE',
    'ANDROID_KEYSTORE_FILE',
    'ANDROID_KEYSTORE_PASSWORD',
    'ANDROID_KEY_ALIAS',
    'ANDROID_KEY_PASSWORD',
  ])
  requireFile(env, 'ANDROID_KEYSTORE_FILE')
  rejectKeys(
    'This must be a whole number above 0',
    /^[1-9]\d*$/.test(`${env.VERSION_CODE}`) ? [] : ['VERSION_CODE'],
  )
}

function requireKeys(env: Environment, build: string, keys: string[]) {
  rejectKeys(
    `${build} needs these environment variables`,
    keys.filter(key => !env[key]),
  )
}

function requireFile(env: Environment, key: string) {
  rejectKeys('This variable names a file that does not exist', existsSync(`${env[key]}`) ? [] : [key])
}

function rejectKeys(reason: string, keys: string[]) {
  // The empty `stack` makes Expo print only the error message, without a stack trace.
  if (keys.length > 0) throw Object.assign(new Error(`${reason}: ${keys.join(', ')}`), { stack: '' })
}
