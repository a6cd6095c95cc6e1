/*
 * Checks the generated Android project, whose settings the simulated tablet can't show. The
 * manifest is read once, before the tests, and they share its application and main activity. The
 * paths are relative, so the tests must run from the project's root folder.
 */
import { readFileSync } from 'node:fs'
import { AndroidConfig } from 'expo/config-plugins'
import { expect, test } from 'vitest'
import { ROOT_COMPONENT } from './system/engine'

/**
 * `npm run tablet` generates this folder. Its manifest doesn't list all of the app's permissions: libraries
 * add theirs when Gradle builds the app.
 */
const MAIN = 'android/app/src/main'
const project = await AndroidConfig.Manifest.readAndroidManifestAsync(`${MAIN}/AndroidManifest.xml`)
const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project)
const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project)

test('no backups, no http, and no links that open the app', () => {
  expect(application.$['android:allowBackup']).toBe('false')
  expect(application.$['android:usesCleartextTraffic']).toBe('false')
  // A filter without `data`, such as the launcher's, adds nothing to the list. Any scheme or host
  // would appear here.
  expect(activity['intent-filter']?.flatMap(filter => filter.data ?? [])).toEqual([])
})

test('requests only the permissions that the app uses', () => {
  // An entry with `tools:node="remove"` tells the manifest merger to drop a permission, so it
  // doesn't count as a request.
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

test('connecting a keyboard does not restart the activity', () => {
  // Android restarts an activity for changes that aren't listed here. The word boundaries keep
  // "keyboardHidden" from passing as "keyboard". The pattern also expects "keyboard" before
  // "navigation".
  expect(activity.$['android:configChanges']).toMatch(/\bkeyboard\b.*\bnavigation\b/)
})

test('always runs in full-screen landscape, also on Android 16 and later', () => {
  expect(activity.$['android:screenOrientation']).toBe('sensorLandscape')
  expect(activity.$).toHaveProperty('android:resizeableActivity', 'false')
  // For apps that target Android 16, large screens ignore the fixed orientation and size unless
  // this property is set.
  const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
  expect(application).toMatchObject({ property: [{ $: { 'android:name': name, 'android:value': 'true' } }] })
})

test('the activity starts the same component as the simulated tablet', () => {
  const source = readFileSync(`${MAIN}/java/vn/velquin/crm/MainActivity.kt`, 'utf8')
  // `.` doesn't match line breaks, so the name must be on the same line as the function. Otherwise
  // the result is undefined and the test fails.
  expect(source.match(/getMainComponentName\(\).*"(.*)"/)?.[1]).toBe(ROOT_COMPONENT)
})
