import appConfig, { type BuildConfig } from '../app.config'

/** The identifiers and pass phrases that the application was built with. */
export const build = appConfig.extra as BuildConfig
