import { useRef, useState } from 'react'
import { usePagedList } from '#/api/usePagedList'
import { useReloadFlag } from '#/store/useReloadFlag'
import type { RecordPage } from './saleTypes'

const PAGE_SIZE = 10

type RecordList<Body, Row> = {
  /** What is searched for at this moment; the tab has just opened or not. */
  read: (isOpening: boolean) => Body
  load: (body: Body, page: number) => Promise<RecordPage<Row>>
  /** Raised by whoever has changed a record of the list. */
  isChanged: boolean
  onReload: () => void
  /** A first page that isn't full may have others after it. */
  isShortAtFirst?: boolean
}

/** The records of one tab. Further pages belong to the search that found the first, whatever the panel holds by then. */
export function useRecordList<Body, Row>(list: RecordList<Body, Row>) {
  const search = useRef<Body>(undefined)
  const [count, setCount] = useState(0)
  const paged = usePagedList({
    load: async page => {
      const body = page > 0 && search.current ? search.current : list.read(search.current === undefined)
      search.current = body
      const { content, totalElements } = await list.load(body, page)
      const rows = content ?? []
      const isLast = rows.length < PAGE_SIZE && !(list.isShortAtFirst && page === 0)
      return { rows, count: totalElements ?? 0, pages: isLast ? page + 1 : Number.POSITIVE_INFINITY }
    },
    store: (answer, page) => page === 0 && setCount(answer.count),
  })
  useReloadFlag(list.isChanged, list.onReload, paged.retryPress)
  return { ...paged, count }
}
