import { useEffect, useEffectEvent, useReducer } from 'react'
import { toAppError } from './createAppError'

type ListPage<Row> = {
  rows: Row[]
  /** Total number of pages. May be missing in all responses except the first. */
  pages?: number
}

type PagedList<Page extends ListPage<unknown>, Criteria> = {
  /** When this changes, the list starts again from the first page. */
  key?: readonly unknown[]
  /**
   * Returns the search criteria. Only called for the first page of results. Further pages use the same
   * criteria.
   */
  criteria?: () => Criteria
  /** Loads a page of results. Page numbers start at 0. */
  load: (page: number, criteria: Criteria) => Promise<Page>
  enabled?: boolean
  /** If true, the current rows stay visible when a refresh returns no rows. */
  keepsRows?: boolean
  /** The rows to show, if the caller stores them itself. */
  rows?: Page['rows']
  /** Receives the loaded pages of results, for example to save them to the store. */
  store?: (answer: Page, page: number) => void
}

/** Loading state of the next page of results. Pass it to `DataTable` or `AppFlatList`. */
export type MoreRows = { ask: () => void; loading: boolean; errorString: string; retryPress: () => void }

type State<Row, Search> = {
  key: string
  rows: Row[]
  page: number
  pages: number
  /** Function that loads further pages with the same search criteria as the first page. */
  search?: Search
  /** The page of results that the list is waiting for. */
  pending?: { page: number; search?: Search; isRefresh?: boolean }
  failed?: { page: number; message: string }
}

type Action<Row, Search> =
  | { type: 'restart'; key?: string }
  | { type: 'refresh' | 'next' | 'again' }
  | { type: 'answered'; page: number; answer: ListPage<Row>; search: Search }
  | { type: 'failed'; page: number; message: string }

function firstPageOf(key: string) {
  return { key, rows: [], page: 0, pages: 1, pending: { page: 0 } }
}

function reducer<Row, Search>(state: State<Row, Search>, action: Action<Row, Search>): State<Row, Search> {
  switch (action.type) {
    case 'restart':
      return firstPageOf(action.key ?? state.key)
    case 'refresh':
      return state.search ? { ...state, pending: { page: 0, isRefresh: true } } : firstPageOf(state.key)
    case 'next':
    case 'again': {
      const page = state.page + 1
      const waits = state.pending || (state.failed && action.type === 'next')
      return waits || page >= state.pages
        ? state
        : { ...state, pending: { page, search: state.search }, failed: undefined }
    }
    case 'answered': {
      const { page, answer, search } = action
      const rows = page === 0 ? answer.rows : [...state.rows, ...answer.rows]
      const pages = answer.rows.length === 0 ? page : (answer.pages ?? state.pages)
      return { key: state.key, rows, page, pages, search }
    }
    case 'failed': {
      const { page, message } = action
      return {
        ...state,
        pending: undefined,
        failed: state.pending?.isRefresh ? state.failed : { page, message },
      }
    }
  }
}

/** Loads a list page by page. `retryPress` starts again with the first page, for example for a new search. */
export function usePagedList<Page extends ListPage<unknown>, Criteria = undefined>(
  list: PagedList<Page, Criteria>,
) {
  type Row = Page['rows'][number]
  type Search = (page: number) => Promise<Page>
  const { enabled = true } = list
  const key = JSON.stringify(list.key ?? [])
  const [state, dispatch] = useReducer(reducer<Row, Search>, key, firstPageOf)
  if (state.key !== key) dispatch({ type: 'restart', key })

  const { pending, failed } = state
  const newSearch = useEffectEvent((): Search => {
    const { load } = list
    // The cast is safe: without a `criteria` function, the type `Criteria` is `undefined`.
    const criteria = list.criteria?.() as Criteria
    return async page => load(page, criteria)
  })
  const received = useEffectEvent((answer: Page, page: number, search: Search) => {
    if (list.keepsRows && pending?.isRefresh && answer.rows.length === 0)
      return dispatch({ type: 'failed', page, message: '' })
    list.store?.(answer, page)
    dispatch({ type: 'answered', page, answer, search })
  })

  useEffect(() => {
    if (!enabled || !pending) return
    const { page } = pending
    const search = pending.search ?? newSearch()
    let isCurrent = true
    search(page)
      .then(answer => isCurrent && received(answer, page, search))
      .catch(error => isCurrent && dispatch({ type: 'failed', page, message: toAppError(error).message }))
    return () => {
      isCurrent = false
    }
  }, [enabled, pending])

  const more: MoreRows = {
    ask: () => dispatch({ type: 'next' }),
    loading: enabled && pending !== undefined && pending.page > 0,
    errorString: failed && failed.page > 0 ? failed.message : '',
    retryPress: () => dispatch({ type: 'again' }),
  }
  return {
    rows: list.rows ?? state.rows,
    loading: enabled && pending?.page === 0 && !pending.isRefresh,
    errorString: failed?.page === 0 ? failed.message : '',
    retryPress: () => dispatch({ type: 'restart' }),
    /** Reloads in the background. The current rows stay visible, even if the reload fails. */
    refresh: () => dispatch({ type: 'refresh' }),
    more,
  }
}
