import type { Permission } from '#/api/loginTypes'
import { usePagedList } from '#/api/usePagedList'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector, useGetState } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { AppConstants } from '#/utils/constants'
import { getListResOnboard, type WarningCriteria } from './warningSliceV2'

type Load<Row> = (
  criteria: WarningCriteria,
  permission: Permission,
  page: number,
) => Promise<{ rows: Row[]; pages?: number }>

/** Loads one of the lists of warnings. A new search or another warning type reloads the list. */
export function useWarningList<Row>(load: Load<Row>) {
  const dispatch = useAppDispatch()
  const getState = useGetState()
  const permission = usePermission(AppConstants.RS_NAME.WARNING)
  const typeWarning = useAppSelector(state => state.warningSliceV2.typeWarning)
  const checkSearch = useAppSelector(state => state.warningSliceV2.checkSearch)
  const list = usePagedList({
    key: [typeWarning],
    criteria: () => getState().warningSliceV2,
    load: (page, criteria) => load(criteria, permission, page),
  })
  useFlagEffect(checkSearch, () => dispatch(getListResOnboard(false)), list.retryPress)
  return list
}
