/*
 * Runs the capture of an identity document for one signatory, from the camera to the store.
 * Without earlier document data, capture starts at once. Otherwise the user must confirm, and the
 * old data is removed first. The OCR response goes through `resultCallback`, whose message is
 * shown and whose signatory is stored.
 */
import { useState } from 'react'
import { handleException } from '#/api/createAppError'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { translate } from '#/i18n/translate'
import { OCR } from '#/platform/camera/paperEngine'
import { buildConfig } from '#/platform/runtime/buildConfig'
import { useAppDispatch } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { useIsMounted } from '#/utils/useIsMounted'
import { defaultIdentity, hasIdentityDocument, type RoleHolder } from '../roleHolder'
import { setRole } from '../selectRoleSlice'
import { useDeleteHolder } from '../useDeleteHolder'
import { resultCallback } from './identityDocumentResult'
import { useHolder } from './useHolder'

/** Returns a `start` function that photographs a signatory's identity document. */
export function useIdentityDocumentCapture(role: number) {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const showDialog = useScreenDialog()
  const { holder, change } = useHolder(role)
  const { busy, deleteHolder } = useDeleteHolder()
  const [isReading, setIsReading] = useState(false)
  const isMounted = useIsMounted()

  // `current` is a parameter because `holder` still has the old data right after `captureAgain`
  // has dispatched the empty signatory.
  const capture = async (current: RoleHolder) => {
    // Without OCR, the camera screen takes over and nothing is read here.
    if (!current.isOcr) return navigation.navigate('CameraDetectPaper', { role })
    setIsReading(true)
    const text = await OCR(requestFor(current)).catch(handleException)
    setIsReading(false)
    // The form closes if the session expires during OCR.
    if (!text || !isMounted()) return
    const { dialogText, holder: read } = resultCallback(text, current)
    // The dialog and the update are independent: a blurred photo gives both, a forged document
    // only the dialog.
    if (dialogText) showDialog(errorDialog(dialogText))
    if (read) dispatch(setRole({ type: role, data: read }))
  }

  /** Deletes the signatory's data, and then opens the camera for a document of the given type. */
  const captureAgain = (identityPaperType: RoleHolder['identityPaperType']) => {
    const begin = () => {
      // Only the OCR setting and the chosen document type carry over. Everything else typed for
      // this signatory returns to the defaults.
      const empty = { ...defaultIdentity, isOcr: holder.isOcr, identityPaperType }
      dispatch(setRole({ type: role, data: empty }))
      capture(empty)
    }
    // A signatory without an id can start at once. One with an id goes through `deleteHolder`,
    // which receives `begin` as its next step.
    if (holder.id === undefined) begin()
    else deleteHolder(holder, begin)
  }
  const confirmRetake = (kind: RoleHolder['identityPaperType']) =>
    showDialog({
      dialogType: 'error',
      title: translate('message'),
      message: 'Việc chọn lại sẽ xoá thông tin đã OCR. Bạn có chắc chắn muốn thực hiện lại?',
      buttonCancel: { label: translate('cancel_2') },
      buttonAccept: { label: translate('confirm_account'), onPress: () => captureAgain(kind) },
    })

  // A new kind is stored directly only while there is no document. Otherwise it is passed to the
  // confirmation, so cancelling keeps the old kind.
  return {
    busy: busy || isReading,
    start: () => (hasIdentityDocument(holder) ? confirmRetake(holder.identityPaperType) : capture(holder)),
    chooseKind: (kind: string) =>
      hasIdentityDocument(holder) ? confirmRetake(kind) : change({ identityPaperType: kind }),
  }
}

/**
 * The fallback type must match the one in `resultCallback`, or the card would be checked against
 * another kind.
 */
const requestFor = ({ identityPaperType }: RoleHolder) =>
  JSON.stringify({
    typePaper: identityPaperType || AppConstants.CCCD,
    tokenId: buildConfig.TOKEN_ID_OCR,
    tokenKey: buildConfig.TOKEN_KEY_OCR,
    accessToken: `bearer ${buildConfig.ACCESS_TOKEN_OCR}`,
  })
