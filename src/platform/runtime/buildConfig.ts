import settings from 'build-config'

/** What the build's environment has settled. It is part of the script, so that an update brings its own. */
export const buildConfig = settings
