import { readBuildConfig } from '../buildSettings'

/** The identifiers and pass phrases that the application was built with. */
export const build = readBuildConfig(process.env)
