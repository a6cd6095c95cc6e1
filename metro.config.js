const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// The build's configuration is compiled in: another one must not find the code of the last in the cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra)

// The charts' engine takes helpers by name from this package, whose entry has none to offer once bundled.
const tslib = { filePath: `${__dirname}/node_modules/tslib/tslib.es6.js`, type: 'sourceFile' }
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'tslib' ? tslib : context.resolveRequest(context, name, platform)

module.exports = config
