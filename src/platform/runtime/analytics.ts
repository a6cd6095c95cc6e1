import { requireOptionalNativeModule } from 'expo'

type Analytics = { logEvent: (name: string, parameters: Record<string, string>) => Promise<void> }

/** Null unless the build includes the native module. */
const analytics = requireOptionalNativeModule<Analytics>('Analytics')

export function logEvent(name: string, parameters: Record<string, string>) {
  analytics?.logEvent(name, parameters).catch(() => {})
}
