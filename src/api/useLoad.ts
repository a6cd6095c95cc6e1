import { type FetchQueryOptions, useQuery } from '@tanstack/react-query'
import { handleException, toAppError } from './createAppError'
import { queryClient } from './queryClient'

export type Load<Data> = {
  /**
   * Identifies the request. Must contain everything that the response depends on, such as the customer code.
   */
  key: readonly unknown[]
  load: () => Promise<Data>
  /** If false, no request is sent, not even by `retryPress`. */
  enabled?: boolean
  /** Data that the caller already has. If set, nothing is loaded until `retryPress` is called. */
  cached?: Data
  /** Saves the response. Also called if the component has unmounted in the meantime. */
  store?: (data: Data) => void
  /** If true, the request is sent during rendering, not after it. Use this for the main data of a screen. */
  isUrgent?: boolean
}

/** Loads data for a component. Returns the data and the props for `AppViewWithErrorAndLoading`. */
export function useLoad<Data>({ key, load, enabled = true, cached, store, isUrgent }: Load<Data>) {
  const query: FetchQueryOptions<{ answer: Data }, unknown> = {
    queryKey: key,
    queryFn: async context => {
      // Read `context.signal` only after `load`. If the signal is read earlier, React Query cancels the
      // request when the component unmounts.
      const answer = await load()
      // Don't store the response if a newer request has replaced this one, or if the session has ended.
      if (!context.signal.aborted) store?.(answer)
      // React Query doesn't allow undefined as data, so wrap the response in an object.
      return { answer }
    },
  }
  const isWanted = enabled && cached === undefined
  if (isUrgent && isWanted && !queryClient.getQueryState(key)) queryClient.prefetchQuery(query)
  const { data, error, isFetching, refetch } = useQuery({ ...query, enabled: isWanted }, queryClient)

  return {
    data: data ? data.answer : cached,
    loading: isFetching,
    errorString: isFetching || !error ? '' : toAppError(error).message,
    retryPress: () => {
      if (!enabled) return
      queryClient.cancelQueries({ queryKey: key, exact: true }, { silent: true, revert: false })
      refetch()
    },
    /** Reloads in the background. The current data stays visible, even if the reload fails. */
    refresh: () => {
      if (!enabled) return
      load().then(answer => {
        store?.(answer)
        queryClient.setQueryData(key, { answer })
      }, handleException)
    },
  }
}
