import { expect, test } from 'vitest'
import { checkAndroidRelease, readBuildConfig, readUpdates } from './buildSettings'

const release = {
  ...readBuildConfig({ BASE_URL: 'https://bank.example/' }),
  LIVE: '1',
  VERSION_CODE: '12',
  ANDROID_KEYSTORE_FILE: 'package.json',
  ANDROID_KEYSTORE_PASSWORD: 'secret',
  ANDROID_KEY_ALIAS: 'crm',
  ANDROID_KEY_PASSWORD: 'secret',
  UPDATES_URL: 'https://updates.example/',
  UPDATES_CERTIFICATE_FILE: 'package.json',
  DEPLOYMENT_KEY: 'secret',
}

function buildForAndroid(changes: Record<string, string>) {
  const env = { ...release, ...changes }
  readBuildConfig(env, 'android')
  readUpdates(env)
  checkAndroidRelease(env)
}

test.each<[string, string, Record<string, string>?]>([
  ['LIVE', 'true'],
  ['IS_UAT', '0'],
  ['CLIENT_SECRET', ''],
  ['TOKEN_KEY_OCR', ''],
  ['BASE_URL', 'http://bank.example/'],
  ['BASE_URL', 'http://bank.example/', { LIVE: '', IS_UAT: '1' }],
  ['BASE_URL', 'https://bank.example'],
  ['WEBVIEW_BANCAS', 'http://insurer.example/'],
  ['WEBVIEW_BANCAS', 'https://insurer.example'],
  ['SALES_HUB_WEB_VIEW', 'https://insurer.example/view'],
  ['MS_AUTH', 'auth'],
  ['API_VERSION_1_0', 'v1.0'],
  ['OFSAA_URL', 'https://ofsaa.example/'],
  ['SALES_HUB_WEB_VIEW', '//insurer.example/'],
  ['SALES_HUB_URL', 'http://insurer.example/?https://'],
  ['UPDATES_URL', 'http://updates.example/'],
  ['UPDATES_CERTIFICATE_FILE', ''],
  ['UPDATES_CERTIFICATE_FILE', '', { LIVE: '' }],
  ['UPDATES_CERTIFICATE_FILE', 'missing.pem'],
  ['ANDROID_KEYSTORE_FILE', 'missing.jks'],
  ['ANDROID_KEY_PASSWORD', ''],
  ['VERSION_CODE', '1.2'],
])('%s = "%s" stops the build with an error that names it %j', (key, value, others = {}) => {
  expect(() => buildForAndroid(others)).not.toThrow()
  expect(() => buildForAndroid({ ...others, [key]: value })).toThrow(new RegExp(`: ${key}$`))
})

test('the web build neither needs nor contains the secrets of the Android app', () => {
  const secrets = [
    'TOKEN_SECRET_SALE_HUB',
    'TOKEN_ID_OCR',
    'TOKEN_KEY_OCR',
    'ACCESS_TOKEN_OCR',
    'DEPLOYMENT_KEY',
  ]
  const withSecrets = (value: string) => ({
    ...release,
    ...Object.fromEntries(secrets.map(key => [key, value])),
  })
  expect(() => readBuildConfig(withSecrets(''), 'web')).not.toThrow()
  expect(Object.values(readBuildConfig(withSecrets('secret'), 'web'))).not.toContain('secret')
  expect(readBuildConfig(withSecrets('secret'), 'android').TOKEN_KEY_OCR).toBe('secret')
})
