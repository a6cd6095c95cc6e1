import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['tablet/*.test.ts'],
    env: { TZ: 'Asia/Ho_Chi_Minh' },
    setupFiles: ['tablet/today.ts'],
    // This limit only stops a test that hangs.
    testTimeout: 300_000,
  },
})
