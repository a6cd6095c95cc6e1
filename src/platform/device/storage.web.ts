/** Returns null if the user has blocked cookies, because `localStorage` then throws an error. */
export function ignoreErrors<Value>(use: () => Value): Value | null {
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
