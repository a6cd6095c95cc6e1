import { usePagedList } from '#/api/usePagedList'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useReloadFlag } from '#/store/useReloadFlag'
import { getListResOnboard } from './warningSliceV2'

/** The warnings of one mode. Every search and every other type of warning starts them over. */
export function useWarningList<Row>(load: (page: number) => Promise<{ rows: Row[]; pages?: number }>) {
  const dispatch = useAppDispatch()
  const typeWarning = useAppSelector(state => state.warningSliceV2.typeWarning)
  const checkSearch = useAppSelector(state => state.warningSliceV2.checkSearch)
  const list = usePagedList({ key: [typeWarning], load })
  useReloadFlag(checkSearch, () => dispatch(getListResOnboard(false)), list.retryPress)
  return list
}
