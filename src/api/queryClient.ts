import { notifyManager, QueryClient } from '@tanstack/react-query'
import { onSessionEnd } from './sessionExpiry'

/**
 * By default, data is only kept while a component uses it, and isn't refetched automatically. Failed requests
 * aren't retried.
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

// Update the screen as soon as a response arrives. React Query's default scheduler waits for a timer.
notifyManager.setScheduler(queueMicrotask)

onSessionEnd(() => queryClient.clear())
