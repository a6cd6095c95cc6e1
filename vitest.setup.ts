import { createRequire } from 'node:module'
import { vi } from 'vitest'
import { readBuildConfig } from './buildSettings'

vi.mock('#/platform/runtime/buildConfig', () => ({ buildConfig: readBuildConfig({}) }))

// The bundler makes an image source of a required picture; here its path stands for it.
createRequire(import.meta.url).extensions['.png'] = (module, path) => {
  module.exports = path
}
