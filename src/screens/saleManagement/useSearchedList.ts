import { usePagedList } from '#/api/usePagedList'
import { useAppDispatch } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { getListResOnboard } from './onboardListSlice'

type Searched<Criteria, Row> = {
  /** Raised by the search panel. */
  checkSearch: boolean
  criteria: () => Criteria
  load: (page: number, criteria: Criteria) => Promise<{ rows: Row[]; pages?: number }>
}

/** A list that every search starts over. */
export function useSearchedList<Criteria, Row>({ checkSearch, ...paged }: Searched<Criteria, Row>) {
  const dispatch = useAppDispatch()
  const list = usePagedList(paged)
  useFlagEffect(checkSearch, () => dispatch(getListResOnboard(false)), list.retryPress)
  return list
}
