import { errorDialog } from '#/components/dialogs/errorDialog'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { useAppDispatch } from '#/store/hooks'
import type { RequestEdits } from './RequestEdits'
import { setSavedInfo } from './upgradeCardSlice'
import type { CardIdentificationRequest } from './upgradeCardTypes'

/** Tells how a saving went that the user has asked for. */
export function useTellSaved() {
  const showDialog = useScreenDialog()
  return (isSaved: boolean) =>
    showDialog(
      isSaved ? infoDialog('Đã lưu thành công!') : errorDialog('Xin vui lòng thử lại!', 'Có lỗi xảy ra'),
    )
}

/** Keeps a changed request and sends it to the server, with a word on how that went or without. */
export function useSaveDraft(edits: RequestEdits) {
  const dispatch = useAppDispatch()
  const tell = useTellSaved()
  return (request: CardIdentificationRequest, isTold: boolean) => {
    dispatch(setSavedInfo(request))
    edits.save(request).then(
      () => isTold && tell(true),
      () => isTold && tell(false),
    )
  }
}
