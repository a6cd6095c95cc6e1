import * as Updates from 'expo-updates'

/** Whether the server offers a newer version of the application's script. */
export async function checkForUpdate(): Promise<boolean> {
  if (!Updates.isEnabled || __DEV__) return false
  try {
    return (await Updates.checkForUpdateAsync()).isAvailable
  } catch {
    return false
  }
}

/** Loads the newer script and starts the application anew with it; gives false when that fails. */
export async function installUpdate(): Promise<boolean> {
  try {
    await Updates.fetchUpdateAsync()
    await Updates.reloadAsync()
    return true
  } catch {
    return false
  }
}
