import * as Updates from 'expo-updates'

/** Whether a newer version of the JavaScript bundle is available. */
export async function checkForUpdate(): Promise<boolean> {
  if (!Updates.isEnabled || __DEV__) return false
  try {
    return (await Updates.checkForUpdateAsync()).isAvailable
  } catch {
    return false
  }
}

/** Downloads the update and restarts the app. Resolves to false if that fails. */
export async function installUpdate(): Promise<boolean> {
  try {
    await Updates.fetchUpdateAsync()
    await Updates.reloadAsync()
    return true
  } catch {
    return false
  }
}
