import { useState } from 'react'
import type { Page } from '#/api/readers'
import { usePagedList } from '#/api/usePagedList'

const PAGE_SIZE = 10

type RecordList<Body, Row> = {
  criteria: () => Body
  load: (body: Body, page: number) => Promise<Page<Row>>
  /** A first page that isn't full may have others after it. */
  isShortAtFirst?: boolean
}

/** The records of one tab, and how many there are in all. */
export function useRecordList<Body, Row>({ criteria, load, isShortAtFirst }: RecordList<Body, Row>) {
  const [count, setCount] = useState(0)
  const paged = usePagedList({
    criteria,
    load: async (page, body) => {
      const { content: rows, totalElements } = await load(body, page)
      const isLast = rows.length < PAGE_SIZE && !(isShortAtFirst && page === 0)
      return { rows, totalElements, pages: isLast ? page + 1 : Number.POSITIVE_INFINITY }
    },
    store: (answer, page) => page === 0 && setCount(answer.totalElements),
  })
  return { ...paged, count }
}
