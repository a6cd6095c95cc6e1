require('tsx/cjs')
const { createHash } = require('node:crypto')
const { chmodSync, mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { FileStore } = require('@expo/metro-config/file-store')
const { getDefaultConfig } = require('expo/metro-config')
const { readBuildConfig } = require('./buildSettings')

const config = getDefaultConfig(__dirname)

// Metro's cache contains the app's secrets. On Linux, all users can read its default folder.
const cache = join(__dirname, 'node_modules', '.cache', 'metro')
mkdirSync(cache, { recursive: true, mode: 0o700 })
config.cacheStores = [new FileStore({ root: cache })]

/**
 * Writes a platform's settings to a file that can be bundled. The file name is a hash of the settings, so
 * that parallel builds don't overwrite each other's file.
 */
function settingsFile(platform) {
  const settings = JSON.stringify(readBuildConfig(process.env, platform))
  const folder = join(__dirname, 'node_modules', '.build-config')
  const file = join(folder, `${createHash('sha256').update(settings).digest('hex')}.json`)
  mkdirSync(folder, { recursive: true })
  writeFileSync(file, settings, { mode: 0o600 })
  // `mode` has no effect on a file that already exists.
  chmodSync(file, 0o600)
  return file
}

const platforms = process.env.BUILD_PLATFORM ? [process.env.BUILD_PLATFORM] : ['android', 'web']
const settings = Object.fromEntries(platforms.map(platform => [platform, settingsFile(platform)]))

// Replaces the `tslib` file that Metro chooses by default, because ECharts fails with it.
const tslib = join(__dirname, 'node_modules', 'tslib', 'tslib.es6.js')

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === 'build-config') return { filePath: settings[platform], type: 'sourceFile' }
  if (name === 'tslib') return { filePath: tslib, type: 'sourceFile' }
  return context.resolveRequest(context, name, platform)
}

module.exports = config
