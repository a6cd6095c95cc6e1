import Constants from 'expo-constants'
import type { BuildConfig } from '../../app.config'

/** What the build's environment has settled. */
export const buildConfig = Constants.expoConfig?.extra as BuildConfig
