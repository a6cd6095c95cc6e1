import * as Updates from 'expo-updates'

/** Downloads a newer version of the JavaScript bundle. Resolves to false if there is none. */
export async function downloadUpdate(): Promise<boolean> {
  if (!Updates.isEnabled || __DEV__) return false
  try {
    if (!(await Updates.checkForUpdateAsync()).isAvailable) return false
    await Updates.fetchUpdateAsync()
    return true
  } catch {
    return false
  }
}

/** Restarts the app with the downloaded update. Resolves to false if that fails. */
export async function restartWithUpdate(): Promise<boolean> {
  try {
    await Updates.reloadAsync()
    return true
  } catch {
    return false
  }
}
