import { requireOptionalNativeModule } from 'expo'

type Analytics = { logEvent: (name: string, parameters: Record<string, string>) => Promise<void> }

/** The native analytics module, or null if the build doesn't include it. */
const analytics = requireOptionalNativeModule<Analytics>('Analytics')

export function logEvent(name: string, parameters: Record<string, string>) {
  analytics?.logEvent(name, parameters).catch(() => {})
}
