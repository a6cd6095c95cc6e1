import { notifyManager, QueryClient } from '@tanstack/react-query'
import { onSessionEnd } from './sessionExpiry'

/**
 * By default, data is dropped when no component uses it any more. Failed requests aren't sent again, and data
 * isn't reloaded automatically.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      gcTime: 0,
      staleTime: Number.POSITIVE_INFINITY,
      retry: false,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      // Without a network, requests fail immediately instead of waiting for a connection.
      networkMode: 'always',
    },
  },
})

// Update the screen as soon as a response arrives. The default scheduler waits for a timer.
notifyManager.setScheduler(queueMicrotask)

onSessionEnd(() => queryClient.clear())
