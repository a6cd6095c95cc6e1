import { useEffect, useEffectEvent, useReducer } from 'react'
import { toAppError } from './createAppError'

type ListPage<Row> = {
  rows: Row[]
  /** How many pages there are, as far as this answer tells. Without it the last word holds. */
  pages?: number
}

type PagedList<Page extends ListPage<unknown>> = {
  /** What the list depends on: when it changes, the list starts over. */
  key?: readonly unknown[]
  /** Asks for a page, counted from 0, with the criteria of this moment. */
  load: (page: number) => Promise<Page>
  enabled?: boolean
  /** What a failed further page does: show its message in place of the list, end the list, or wait to be asked again. */
  failedPage?: 'show' | 'end' | 'again'
  /** The rows, where a slice holds them. */
  rows?: Page['rows']
  /** Takes each page that joins the list, for that slice or for what else the answer tells. */
  store?: (answer: Page, page: number) => void
}

type State<Row> = {
  key: string
  rows: Row[]
  page: number
  pages: number
  errorString: string
  /** The request under way. */
  asked?: { page: number }
}

type Action<Row> =
  | { type: 'restart'; key?: string }
  | { type: 'next' }
  | { type: 'answered'; page: number; answer: ListPage<Row> }
  | { type: 'failed'; page: number; message: string; failedPage: 'show' | 'end' | 'again' }

function firstPageOf(key: string) {
  return { key, rows: [], page: 0, pages: 1, errorString: '', asked: { page: 0 } }
}

function reducer<Row>(state: State<Row>, action: Action<Row>): State<Row> {
  switch (action.type) {
    case 'restart':
      return firstPageOf(action.key ?? state.key)
    case 'next': {
      const page = state.page + 1
      return state.asked || state.errorString || page >= state.pages ? state : { ...state, asked: { page } }
    }
    case 'answered': {
      const { rows, pages = state.pages } = action.answer
      return { ...state, rows: [...state.rows, ...rows], page: action.page, pages, asked: undefined }
    }
    case 'failed': {
      const { page, message, failedPage } = action
      if (page === 0 || failedPage === 'show') return { ...state, errorString: message, asked: undefined }
      return { ...state, pages: failedPage === 'end' ? page : state.pages, asked: undefined }
    }
  }
}

/**
 * A list that grows page by page, one request at a time. The result fits `DataTable`, `AppFlatList` and
 * `AppViewWithErrorAndLoading`; `retryPress` starts over, whatever the reason: retry, search, pull or reload flag.
 */
export function usePagedList<Page extends ListPage<unknown>>(list: PagedList<Page>) {
  type Row = Page['rows'][number]
  const { enabled = true, failedPage = 'show' } = list
  const key = JSON.stringify(list.key ?? [])
  const [state, dispatch] = useReducer(reducer<Row>, key, firstPageOf)
  if (state.key !== key) dispatch({ type: 'restart', key })

  const { asked } = state
  const load = useEffectEvent((page: number) => list.load(page))
  const answered = useEffectEvent((answer: Page, page: number) => {
    list.store?.(answer, page)
    dispatch({ type: 'answered', page, answer })
  })
  const failed = useEffectEvent((error: unknown, page: number) => {
    dispatch({ type: 'failed', page, message: toAppError(error).message, failedPage })
  })

  useEffect(() => {
    if (!enabled || !asked) return
    const { page } = asked
    let isCurrent = true
    load(page).then(
      answer => isCurrent && answered(answer, page),
      error => isCurrent && failed(error, page),
    )
    return () => {
      isCurrent = false
    }
  }, [enabled, asked])

  return {
    rows: list.rows ?? state.rows,
    loading: enabled && asked?.page === 0,
    loadingMore: enabled && asked !== undefined && asked.page > 0,
    errorString: state.errorString,
    retryPress: () => dispatch({ type: 'restart' }),
    onEndReached: () => dispatch({ type: 'next' }),
  }
}
