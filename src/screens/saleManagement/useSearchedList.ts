import { useRef } from 'react'
import { usePagedList } from '#/api/usePagedList'
import { useAppDispatch } from '#/store/hooks'
import { useReloadFlag } from '#/store/useReloadFlag'
import { getListResOnboard } from './onboardListSlice'

type Searched<Criteria, Row> = {
  /** Raised by the search panel. */
  checkSearch: boolean
  /** The criteria of this moment. */
  read: () => Criteria
  load: (criteria: Criteria, page: number) => Promise<{ rows: Row[]; pages?: number }>
}

/** A list that every search starts over. Its further pages belong to the search that found the first. */
export function useSearchedList<Criteria, Row>({ checkSearch, read, load }: Searched<Criteria, Row>) {
  const dispatch = useAppDispatch()
  const search = useRef<Criteria>(undefined)
  const list = usePagedList({
    load: page => {
      const criteria = page > 0 && search.current ? search.current : read()
      search.current = criteria
      return load(criteria, page)
    },
  })
  useReloadFlag(checkSearch, () => dispatch(getListResOnboard(false)), list.retryPress)
  return list
}
