import { readFileSync } from 'node:fs'
import { AndroidConfig } from 'expo/config-plugins'
import { expect, test } from 'vitest'
import { ROOT_COMPONENT } from './system/engine'

/** Of the project that `npm run tablet` has just generated. The packages' manifests join it only in Gradle. */
const MAIN = 'android/app/src/main'
const project = await AndroidConfig.Manifest.readAndroidManifestAsync(`${MAIN}/AndroidManifest.xml`)
const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project)
const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project)

test('nothing of the application is backed up or sent over http, and no address opens it', () => {
  expect(application.$['android:allowBackup']).toBe('false')
  expect(application.$['android:usesCleartextTraffic']).toBe('false')
  expect(activity['intent-filter']?.flatMap(filter => filter.data ?? [])).toEqual([])
})

test('it asks for the permissions that it uses, and no others', () => {
  const asked = project.manifest['uses-permission']?.filter(({ $ }) => $['tools:node'] !== 'remove')
  expect(asked?.map(({ $ }) => $['android:name'].replace('android.permission.', '')).sort()).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_MEDIA_LOCATION',
    'CAMERA',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_EXTERNAL_STORAGE',
    'REQUEST_INSTALL_PACKAGES',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ])
})

test('it stays as it is when a keyboard is connected', () => {
  expect(activity.$['android:configChanges']).toMatch(/\bkeyboard\b.*\bnavigation\b/)
})

test('it stays in landscape on the whole screen, also from Android 16 on', () => {
  expect(activity.$['android:screenOrientation']).toBe('landscape')
  expect(activity.$).toHaveProperty('android:resizeableActivity', 'false')
  const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
  expect(application).toMatchObject({ property: [{ $: { 'android:name': name, 'android:value': 'true' } }] })
})

test('its activity starts the component that the played tablet starts', () => {
  const source = readFileSync(`${MAIN}/java/vn/velquin/crm/MainActivity.kt`, 'utf8')
  expect(source.match(/getMainComponentName\(\).*"(.*)"/)?.[1]).toBe(ROOT_COMPONENT)
})
