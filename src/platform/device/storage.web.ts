/** Returns null if the browser denies access to the storage, for example because the user blocks cookies. */
function ignoreErrors<Value>(use: () => Value): Value | null {
  try {
    return use()
  } catch {
    return null
  }
}

/** Persistent key-value storage. */
export const storage = {
  async getItem(key: string): Promise<string | null> {
    return ignoreErrors(() => localStorage.getItem(key))
  },
  async setItem(key: string, value: string): Promise<void> {
    ignoreErrors(() => localStorage.setItem(key, value))
  },
  async removeItem(key: string): Promise<void> {
    ignoreErrors(() => localStorage.removeItem(key))
  },
}
