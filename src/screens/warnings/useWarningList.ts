import { useStore } from 'react-redux'
import type { Permission } from '#/api/loginTypes'
import { usePagedList } from '#/api/usePagedList'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import type { RootState } from '#/store/store'
import { useReloadFlag } from '#/store/useReloadFlag'
import { AppConstants } from '#/utils/constants'
import { getListResOnboard, type WarningCriteria } from './warningSliceV2'

type Load<Row> = (
  criteria: WarningCriteria,
  permission: Permission,
  page: number,
) => Promise<{ rows: Row[]; pages?: number }>

/** The warnings of one mode. Every search and every other type of warning starts them over. */
export function useWarningList<Row>(load: Load<Row>) {
  const dispatch = useAppDispatch()
  const store = useStore<RootState>()
  const permission = usePermission(AppConstants.RS_NAME.WARNING)
  const typeWarning = useAppSelector(state => state.warningSliceV2.typeWarning)
  const checkSearch = useAppSelector(state => state.warningSliceV2.checkSearch)
  const list = usePagedList({
    key: [typeWarning],
    // A selector would draw the table again with every key that is typed into the search.
    criteria: () => store.getState().warningSliceV2,
    load: (page, criteria) => load(criteria, permission, page),
  })
  useReloadFlag(checkSearch, () => dispatch(getListResOnboard(false)), list.retryPress)
  return list
}
