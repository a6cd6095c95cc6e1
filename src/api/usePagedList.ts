import { useEffect, useEffectEvent, useReducer } from 'react'
import { toAppError } from './createAppError'

type ListPage<Row> = {
  rows: Row[]
  /** How many pages there are, as far as this answer tells. Without it the last word holds; an empty page is the last. */
  pages?: number
}

type PagedList<Page extends ListPage<unknown>, Criteria> = {
  /** What the list depends on: when it changes, the list starts over. */
  key?: readonly unknown[]
  /** Reads what is searched for, when the list starts; its further pages are asked with the same. */
  criteria?: () => Criteria
  /** Asks for a page, counted from 0. */
  load: (page: number, criteria: Criteria) => Promise<Page>
  enabled?: boolean
  /** A refresh that finds nothing leaves the rows, as one that fails does. */
  keepsRows?: boolean
  /** The rows, where a slice holds them. */
  rows?: Page['rows']
  /** Takes each page that joins the list, for that slice or for what else the answer tells. */
  store?: (answer: Page, page: number) => void
}

/** What follows the rows that are there, for `DataTable` and `AppFlatList`. */
export type MoreRows = { ask: () => void; loading: boolean; errorString: string; retryPress: () => void }

type State<Row, Search> = {
  key: string
  rows: Row[]
  page: number
  pages: number
  /** Asks for the pages that belong to these rows. */
  search?: Search
  /** The request under way. */
  asked?: { page: number; search?: Search; isQuiet?: boolean }
  failed?: { page: number; message: string }
}

type Action<Row, Search> =
  | { type: 'restart'; key?: string }
  | { type: 'refresh' | 'next' | 'again' }
  | { type: 'answered'; page: number; answer: ListPage<Row>; search: Search }
  | { type: 'failed'; page: number; message: string }

function firstPageOf(key: string) {
  return { key, rows: [], page: 0, pages: 1, asked: { page: 0 } }
}

function reducer<Row, Search>(state: State<Row, Search>, action: Action<Row, Search>): State<Row, Search> {
  switch (action.type) {
    case 'restart':
      return firstPageOf(action.key ?? state.key)
    case 'refresh':
      return state.search ? { ...state, asked: { page: 0, isQuiet: true } } : firstPageOf(state.key)
    case 'next':
    case 'again': {
      const page = state.page + 1
      const waits = state.asked || (state.failed && action.type === 'next')
      return waits || page >= state.pages
        ? state
        : { ...state, asked: { page, search: state.search }, failed: undefined }
    }
    case 'answered': {
      const { page, answer, search } = action
      const rows = page === 0 ? answer.rows : [...state.rows, ...answer.rows]
      const pages = answer.rows.length === 0 ? page : (answer.pages ?? state.pages)
      return { key: state.key, rows, page, pages, search }
    }
    case 'failed': {
      const { page, message } = action
      return { ...state, asked: undefined, failed: state.asked?.isQuiet ? state.failed : { page, message } }
    }
  }
}

/**
 * A list that grows page by page, one request at a time. The result fits `DataTable`, `AppFlatList` and
 * `AppViewWithErrorAndLoading`; `retryPress` starts over, whatever the reason: retry, search, pull or reload flag.
 */
export function usePagedList<Page extends ListPage<unknown>, Criteria = undefined>(
  list: PagedList<Page, Criteria>,
) {
  type Row = Page['rows'][number]
  type Search = (page: number) => Promise<Page>
  const { enabled = true } = list
  const key = JSON.stringify(list.key ?? [])
  const [state, dispatch] = useReducer(reducer<Row, Search>, key, firstPageOf)
  if (state.key !== key) dispatch({ type: 'restart', key })

  const { asked, failed } = state
  const newSearch = useEffectEvent((): Search => {
    const { load } = list
    // Without `criteria` their type is that of nothing.
    const criteria = list.criteria?.() as Criteria
    return async page => load(page, criteria)
  })
  const answered = useEffectEvent((answer: Page, page: number, search: Search) => {
    if (list.keepsRows && asked?.isQuiet && answer.rows.length === 0)
      return dispatch({ type: 'failed', page, message: '' })
    list.store?.(answer, page)
    dispatch({ type: 'answered', page, answer, search })
  })

  useEffect(() => {
    if (!enabled || !asked) return
    const { page } = asked
    const search = asked.search ?? newSearch()
    let isCurrent = true
    search(page)
      .then(answer => isCurrent && answered(answer, page, search))
      .catch(error => isCurrent && dispatch({ type: 'failed', page, message: toAppError(error).message }))
    return () => {
      isCurrent = false
    }
  }, [enabled, asked])

  const more: MoreRows = {
    ask: () => dispatch({ type: 'next' }),
    loading: enabled && asked !== undefined && asked.page > 0,
    errorString: failed && failed.page > 0 ? failed.message : '',
    retryPress: () => dispatch({ type: 'again' }),
  }
  return {
    rows: list.rows ?? state.rows,
    loading: enabled && asked?.page === 0 && !asked.isQuiet,
    errorString: failed?.page === 0 ? failed.message : '',
    retryPress: () => dispatch({ type: 'restart' }),
    /** Starts over behind the rows, which stay when that fails. */
    refresh: () => dispatch({ type: 'refresh' }),
    more,
  }
}
