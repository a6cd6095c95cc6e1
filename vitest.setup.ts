import { vi } from 'vitest'
import appConfig from './app.config'

vi.mock('expo-constants', () => ({ default: { expoConfig: appConfig } }))
