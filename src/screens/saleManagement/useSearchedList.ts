import { usePagedList } from '#/api/usePagedList'
import { useAppDispatch } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { getListResOnboard } from './onboardListSlice'

type Searched<Criteria, Row> = {
  /** If true, the list starts a new search. */
  checkSearch: boolean
  criteria: () => Criteria
  load: (page: number, criteria: Criteria) => Promise<{ rows: Row[]; pages?: number }>
}

/** Loads a list page by page. Each new search starts again with the first page. */
export function useSearchedList<Criteria, Row>({ checkSearch, ...paged }: Searched<Criteria, Row>) {
  const dispatch = useAppDispatch()
  const list = usePagedList(paged)
  useFlagEffect(checkSearch, () => dispatch(getListResOnboard(false)), list.retryPress)
  return list
}
