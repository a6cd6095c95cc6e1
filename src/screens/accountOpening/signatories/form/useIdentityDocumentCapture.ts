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
import { useIsOpen } from '#/utils/useIsMounted'
import { defaultIdentity, hasPaper, type RoleHolder } from '../roleHolder'
import { setRole } from '../selectRoleSlice'
import { useDeleteHolder } from '../useDeleteHolder'
import { resultCallback } from './identityDocumentResult'
import { useHolder } from './useHolder'

/** Has the identity paper of a holder read, or only photographed, as the holder's record says. */
export function usePaperCapture(role: number) {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const showDialog = useScreenDialog()
  const { holder, change } = useHolder(role)
  const { busy, deleteHolder } = useDeleteHolder()
  const [isReading, setIsReading] = useState(false)
  const isOpen = useIsOpen()

  const capture = async (current: RoleHolder) => {
    if (!current.isOcr) return navigation.navigate('CameraDetectPaper', { role })
    setIsReading(true)
    const text = await OCR(requestFor(current)).catch(handleException)
    setIsReading(false)
    // The next customer's form must not meet this one's paper.
    if (!text || !isOpen()) return
    const { notice, holder: read } = resultCallback(text, current)
    if (notice) showDialog(errorDialog(notice))
    if (read) dispatch(setRole({ type: role, data: read }))
  }

  /** Begins anew with a paper of some kind, once the back end has forgotten the last one. */
  const captureAgain = (identityPaperType: RoleHolder['identityPaperType']) => {
    const begin = () => {
      const empty = { ...defaultIdentity, isOcr: holder.isOcr, identityPaperType }
      dispatch(setRole({ type: role, data: empty }))
      capture(empty)
    }
    if (holder.id === undefined) begin()
    else deleteHolder(holder, begin)
  }
  const ask = (kind: RoleHolder['identityPaperType']) =>
    showDialog({
      dialogType: 'error',
      title: translate('message'),
      message: 'Việc chọn lại sẽ xoá thông tin đã OCR. Bạn có chắc chắn muốn thực hiện lại?',
      buttonCancel: { label: translate('cancel_2') },
      buttonAccept: { label: translate('confirm_account'), onPress: () => captureAgain(kind) },
    })

  return {
    busy: busy || isReading,
    start: () => (hasPaper(holder) ? ask(holder.identityPaperType) : capture(holder)),
    chooseKind: (kind: string) => (hasPaper(holder) ? ask(kind) : change({ identityPaperType: kind })),
  }
}

const requestFor = ({ identityPaperType }: RoleHolder) =>
  JSON.stringify({
    typePaper: identityPaperType || AppConstants.CCCD,
    tokenId: buildConfig.TOKEN_ID_OCR,
    tokenKey: buildConfig.TOKEN_KEY_OCR,
    accessToken: `bearer ${buildConfig.ACCESS_TOKEN_OCR}`,
  })
