/*
 * Keeps strings in Expo's SQLite key-value store, so they survive a restart.
 */
import Storage from 'expo-sqlite/kv-store'

/** Persistent key-value storage. */
export const storage = {
  getItem: (key: string): Promise<string | null> => Storage.getItemAsync(key),
  setItem: (key: string, value: string): Promise<void> => Storage.setItemAsync(key, value),
  async removeItem(key: string): Promise<void> {
    // Awaited but not returned, so callers get no value.
    await Storage.removeItemAsync(key)
  },
}
