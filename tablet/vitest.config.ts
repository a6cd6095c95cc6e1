import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['tablet/*.test.ts'],
    env: { TZ: 'Asia/Ho_Chi_Minh' },
    setupFiles: ['tablet/today.ts'],
    // The tablet keeps a time of its own; this limit is only for a test that hangs.
    testTimeout: 300_000,
  },
})
