import { errorDialog } from '#/components/dialogs/errorDialog'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { useMarkSaved } from '#/components/fields/useUnsavedText'
import { useAppDispatch } from '#/store/hooks'
import type { RequestEdits } from './RequestEdits'
import { setSavedInfo } from './upgradeCardSlice'
import type { CardIdentificationRequest } from './upgradeCardTypes'

/** Returns a function that shows in a dialog whether saving has succeeded. */
export function useShowSaved() {
  const showDialog = useScreenDialog()
  return (isSaved: boolean) =>
    showDialog(
      isSaved ? infoDialog('Đã lưu thành công!') : errorDialog('Xin vui lòng thử lại!', 'Có lỗi xảy ra'),
    )
}

/** Returns a function that saves a card-linking request in the store and on the server. */
export function useSaveDraft(edits: RequestEdits) {
  const dispatch = useAppDispatch()
  const markSaved = useMarkSaved()
  const showSaved = useShowSaved()
  return (request: CardIdentificationRequest, showsResult: boolean) => {
    dispatch(setSavedInfo(request))
    edits.save(request).then(
      () => {
        if (edits.isSaved()) markSaved()
        if (showsResult) showSaved(true)
      },
      () => showsResult && showSaved(false),
    )
  }
}
