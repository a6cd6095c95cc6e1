/*
 * Gives the app's JavaScript the native modules that it looks up by name, with fixed answers in
 * place of real hardware. Most are registered with `expo`, two directly with `engine`. Launched
 * activities and opened URLs end up in one shared array, which tests read to see what the app has
 * handed to Android.
 */
import { getRandomValues, randomUUID } from 'node:crypto'
import { createRequire } from 'node:module'
import { createModule, type Engine } from '../system/engine'
import { type Expo, SharedObject } from './expo'

export type Intent = { action: string; data?: string; type?: string; flags?: number }

/**
 * Reads the app's real configuration from the working directory, once when the module loads.
 * `createRequire` loads the CommonJS package from this ES module.
 */
const { exp } = createRequire(import.meta.url)('expo/config').getConfig('.', { isPublicConfig: true })

/**
 * Simulates the native modules for device data, permissions and other small services. All permissions are
 * granted. Returns the list of intents that the app has sent.
 */
export function simulateDevice(engine: Engine, expo: Expo) {
  // The caller gets this same array, so intents sent later also appear in it.
  const intents: Intent[] = []
  const fonts: string[] = []

  expo.addModule('ExponentConstants', {
    manifest: JSON.stringify(exp),
    executionEnvironment: 'bare',
    getWebViewUserAgentAsync: async () => 'Android WebView',
  })
  expo.addModule('ExpoApplication', { androidId: 'a1b2c3', applicationId: 'vn.velquin.crm' })
  expo.addModule('ExpoDevice', {
    deviceName: 'Tablet',
    manufacturer: 'maker',
    brand: 'brand',
    osName: 'maker/tablet:15/release-keys',
    osVersion: '15',
    deviceType: 2,
    isDevice: true,
  })
  expo.addModule('ExpoUpdates', { isEnabled: false, initialContext: {} })
  expo.addModule('ExpoCrypto', { randomUUID, getRandomValues })
  expo.addModule('ExpoCryptoAES', {
    EncryptionKey: class extends SharedObject {},
    SealedData: class extends SharedObject {},
  })
  expo.addModule('ExpoAsset', { downloadAsync: async (uri: string) => uri })
  expo.addModule('ExpoFontLoader', {
    // Returns the array that `loadAsync` appends to, so a font counts as loaded from then on.
    getLoadedFonts: () => fonts,
    loadAsync: async (name: string) => fonts.push(name),
  })
  expo.addModule('ExpoClipboard', { setStringAsync: async () => true })
  expo.addModule('ExpoLocation', {
    reverseGeocodeAsync: async () => [{ formattedAddress: '1 Tràng Tiền, Hà Nội' }],
  })
  expo.addModule('ExpoIntentLauncher', {
    async startActivity(action: string, details: Omit<Intent, 'action'>) {
      intents.push({ action, ...details })
      // 0 is what Android reports when the opened activity sets no result.
      return { resultCode: 0 }
    },
  })
  engine.addModule(
    'IntentAndroid',
    createModule({
      // `null` means that the app wasn't started by a link.
      getInitialURL: async () => null,
      openURL: async (data: string) => intents.push({ action: 'android.intent.action.VIEW', data }),
    }),
  )
  engine.addModule('PermissionsAndroid', {
    checkPermission: async () => true,
    shouldShowRequestPermissionRationale: async () => false,
    requestPermission: async () => 'granted',
    // Answers with one entry per requested name: two names give an object with two keys, both
    // "granted".
    requestMultiplePermissions: async (names: string[]) =>
      Object.fromEntries(names.map(name => [name, 'granted'])),
  })
  return intents
}
