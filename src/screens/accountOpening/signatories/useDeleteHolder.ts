import { useSave } from '#/components/feedback/useSave'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { removeSignature } from '../saleUploadFileSlice'
import { leavingWith, type RoleHolder } from './roleHolder'
import { selectRoleApi } from './selectRoleApi'
import { removeIdentifyPaper } from './selectRoleSlice'

/** Has the back end forget a holder; `onDeleted` follows only when it has. */
export function useDeleteHolder() {
  const dispatch = useAppDispatch()
  const { busy, save } = useSave()
  const holders = useAppSelector(state => state.selectRoleState.listIdentify)
  const deleteHolder = (holder: RoleHolder, onDeleted?: () => void) =>
    save({
      id: `${holder.id}`,
      call: () => selectRoleApi.deleteIdentifyPaper({ id: holder.id }),
      next: () => {
        dispatch(removeIdentifyPaper(leavingWith(holder, holders)))
        dispatch(removeSignature())
        onDeleted?.()
      },
    })
  return { busy, deleteHolder }
}
