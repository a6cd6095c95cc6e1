import { useState } from 'react'
import type { Page } from '#/api/readers'
import { usePagedList } from '#/api/usePagedList'

const PAGE_SIZE = 10

type RecordList<Body, Row> = {
  criteria: () => Body
  load: (body: Body, page: number) => Promise<Page<Row>>
  /** If true, the first page can have fewer than ten records although more pages follow. */
  canFirstPageBeShort?: boolean
}

/** Loads a tab's records page by page. `count` is the total number of records. */
export function useRecordList<Body, Row>({ criteria, load, canFirstPageBeShort }: RecordList<Body, Row>) {
  const [count, setCount] = useState(0)
  const paged = usePagedList({
    criteria,
    load: async (page, body) => {
      const { content: rows, totalElements } = await load(body, page)
      const isLast = rows.length < PAGE_SIZE && !(canFirstPageBeShort && page === 0)
      return { rows, totalElements, pages: isLast ? page + 1 : Number.POSITIVE_INFINITY }
    },
    store: (response, page) => page === 0 && setCount(response.totalElements),
  })
  return { ...paged, count }
}
