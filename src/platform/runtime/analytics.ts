import { requireOptionalNativeModule } from 'expo'

type Analytics = { logEvent: (name: string, parameters: Record<string, string>) => Promise<void> }

/** There only in builds that link the analytics service in. */
const analytics = requireOptionalNativeModule<Analytics>('Analytics')

export function logEvent(name: string, parameters: Record<string, string>) {
  analytics?.logEvent(name, parameters).catch(() => {})
}
