import settings from 'build-config'

/**
 * Settings from the build environment. They are part of the JavaScript bundle, so that over-the-air updates
 * can change them.
 */
export const buildConfig = settings
