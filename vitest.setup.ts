import { createRequire } from 'node:module'
import { vi } from 'vitest'
import { readBuildConfig } from './buildSettings'

vi.mock('#/platform/runtime/buildConfig', () => ({ buildConfig: readBuildConfig({}) }))

// Node.js can't load PNG files, so `require` returns their path in tests.
createRequire(import.meta.url).extensions['.png'] = (module, path) => {
  module.exports = path
}
