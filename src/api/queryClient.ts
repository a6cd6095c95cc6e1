import { notifyManager, QueryClient } from '@tanstack/react-query'
import { onSessionEnd } from './sessionExpiry'

/** Loads run when a screen asks for them and at no other moment; nothing outlives the screens that show it. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      gcTime: 0,
      staleTime: Number.POSITIVE_INFINITY,
      retry: false,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      // Without a network the call fails at once and says so, instead of waiting for one.
      networkMode: 'always',
    },
  },
})

// An answer is drawn as it arrives, not after a timer.
notifyManager.setScheduler(queueMicrotask)

onSessionEnd(() => queryClient.clear())
