import { type FetchQueryOptions, useQuery } from '@tanstack/react-query'
import { toAppError } from './createAppError'
import { queryClient } from './queryClient'

export type Load<Data> = {
  /** Names the load and everything its answer depends on: `['costIncome', customerCode]`. */
  key: readonly unknown[]
  load: () => Promise<Data>
  /** Without it nothing is asked, by a retry neither. */
  enabled?: boolean
  /** What a slice already holds for this key: it is shown without asking. */
  cached?: Data
  /** Fills that slice. An answer reaches it even when its panel has closed, under the key it was asked for. */
  store?: (data: Data) => void
  /** For the record that a screen opens with: it is asked for while the screen is being drawn, not after. */
  isUrgent?: boolean
}

/**
 * One request of a screen. `loading`, `errorString` and `retryPress` fit `AppViewWithErrorAndLoading`;
 * `retryPress` always asks the server.
 */
export function useLoad<Data>({ key, load, enabled = true, cached, store, isUrgent }: Load<Data>) {
  const query: FetchQueryOptions<{ answer: Data }, unknown> = {
    queryKey: key,
    // Wrapped, for an answer may be empty.
    queryFn: async context => {
      const answer = await load()
      // Aborted by a newer load of the same key or by the end of the session. Read before the answer is in,
      // the signal would also abort when the panel closes.
      if (!context.signal.aborted) store?.(answer)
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
  }
}
