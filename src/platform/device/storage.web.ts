/** A private window may refuse its storage; then nothing outlives the page. */
function tolerate<Value>(use: () => Value): Value | null {
  try {
    return use()
  } catch {
    return null
  }
}

/** Texts kept between two starts of the application. */
export const storage = {
  async getItem(key: string): Promise<string | null> {
    return tolerate(() => localStorage.getItem(key))
  },
  async setItem(key: string, value: string): Promise<void> {
    tolerate(() => localStorage.setItem(key, value))
  },
  async removeItem(key: string): Promise<void> {
    tolerate(() => localStorage.removeItem(key))
  },
}
