/*
 * Deletes one signatory on the server and, once that has succeeded, updates the store to match.
 */
import { useSave } from '#/components/feedback/useSave'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { removeSignature } from '../saleUploadFileSlice'
import { idsDeletedWith, type RoleHolder } from './roleHolder'
import { selectRoleApi } from './selectRoleApi'
import { removeIdentifyPaper } from './selectRoleSlice'

/** Deletes signatories from the server. */
export function useDeleteHolder() {
  const dispatch = useAppDispatch()
  const { busy, save } = useSave()
  const holders = useAppSelector(state => state.selectRoleState.listIdentify)
  const deleteHolder = (holder: RoleHolder, onDeleted?: () => void) =>
    save({
      id: `${holder.id}`,
      call: () => selectRoleApi.deleteIdentifyPaper({ id: holder.id }),
      next: () => {
        // The server call names one id, but the list must also lose the deputy when the chief
        // accountant goes, as `idsDeletedWith` works out.
        dispatch(removeIdentifyPaper(idsDeletedWith(holder, holders)))
        dispatch(removeSignature())
        onDeleted?.()
      },
    })
  return { busy, deleteHolder }
}
