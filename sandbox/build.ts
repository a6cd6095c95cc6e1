import { readBuildConfig } from '../buildSettings'

/** The settings that the app and this server share, such as the client id and secret. */
export const build = readBuildConfig(process.env)
