import { existsSync } from 'node:fs'
import pkg from './package.json'

type Environment = Record<string, string | undefined>

/**
 * Every key that the application reads, with the value that suits the stand-in back end at an address; it plays the
 * insurer as well. The environment overrides each of them; a release takes nothing from here.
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

/** Keys that may stay unset in every build. */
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

/** Paths are joined to these as they are: without the slash they would lengthen the name at the end. */
const endInSlash = ['BASE_URL', 'SALES_HUB_WEB_VIEW', 'WEBVIEW_BANCAS']

/** A page would show them to whoever opens it, and has no use for them. */
const keptFromPages = { TOKEN_SECRET_SALE_HUB: '', TOKEN_ID_OCR: '', TOKEN_KEY_OCR: '', ACCESS_TOKEN_OCR: '' }

const isRelease = (env: Environment) => env.LIVE === '1' || env.IS_UAT === '1'

/** What is compiled into the application's script for a platform. */
export function readBuildConfig(env: Environment, platform?: string): BuildConfig {
  const defaults = standIn(env.BASE_URL || '/')
  if (isRelease(env)) {
    need(env, 'A release', Object.keys(defaults))
    refuse(
      'A release needs https addresses, but these are not',
      addresses.filter(key => env[key] && !/^https:\/\/[^\s/]/i.test(env[key])),
    )
    refuse(
      'An address must end with "/"',
      endInSlash.filter(key => !env[key]?.endsWith('/')),
    )
    // A link opens only if it begins with this address and a "/".
    refuse('This address must not end with "/"', env.OFSAA_URL?.endsWith('/') ? ['OFSAA_URL'] : [])
  }
  const values = Object.entries({ ...defaults, ...optional }).map(([key, value]) => [key, env[key] || value])
  return { ...Object.fromEntries(values), ...(platform === 'web' && keptFromPages) }
}

/** Where updates come from and what they must be signed for; without an address there are none. */
export function readUpdates(env: Environment) {
  const {
    UPDATES_URL: url,
    UPDATES_CERTIFICATE_FILE: certificate = '',
    DEPLOYMENT_KEY: deploymentKey = '',
  } = env
  if (!url) return undefined
  need(env, 'A build with UPDATES_URL', ['UPDATES_CERTIFICATE_FILE', 'DEPLOYMENT_KEY'])
  needFile(env, 'UPDATES_CERTIFICATE_FILE')
  return { url, certificate, deploymentKey }
}

/** What only the Android package of a release needs. Gradle reads the signing key from the environment by itself. */
export function checkAndroidRelease(env: Environment) {
  if (!isRelease(env)) return
  need(env, 'An Android release', [
    'VERSION_CODE',
    'ANDROID_KEYSTORE_FILE',
    'ANDROID_KEYSTORE_PASSWORD',
    'ANDROID_KEY_ALIAS',
    'ANDROID_KEY_PASSWORD',
  ])
  needFile(env, 'ANDROID_KEYSTORE_FILE')
  refuse(
    'This must be a whole number above 0',
    /^[1-9]\d*$/.test(`${env.VERSION_CODE}`) ? [] : ['VERSION_CODE'],
  )
}

function need(env: Environment, build: string, keys: string[]) {
  refuse(
    `${build} needs these environment variables`,
    keys.filter(key => !env[key]),
  )
}

function needFile(env: Environment, key: string) {
  refuse('This variable names a file that does not exist', existsSync(`${env[key]}`) ? [] : [key])
}

function refuse(reason: string, keys: string[]) {
  // Expo prints an error's stack, in which the keys would drown.
  if (keys.length > 0) throw Object.assign(new Error(`${reason}: ${keys.join(', ')}`), { stack: '' })
}
