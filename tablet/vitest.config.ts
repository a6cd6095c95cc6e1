import { defineConfig } from 'vitest/config'

// The tablet keeps a time of its own; this limit is only for a test that hangs.
export default defineConfig({ test: { include: ['tablet/*.test.ts'], testTimeout: 900_000 } })
