/*
 * Shows the request as it stands in the store, together with the uploaded documents, and sends it
 * for approval. Sending runs through `save`: it waits for outstanding edits, calls the server and
 * then shows either an error or a success dialog. The success dialog gets `close`, which leaves
 * the wizard and reloads the list of requests.
 */
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSave } from '#/components/feedback/useSave'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { isSameText } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import { CardRequestSummary } from './CardRequestSummary'
import { reloadRequests } from './pendingRequests'
import { StatusAction } from './StatusAction'
import { StepPage, type StepProps } from './StepPage'
import { upgradeCardApi } from './upgradeCardApi'
import { useCardPermission } from './useCardPermission'

/** Last step of the wizard: a summary of the card-linking request, which can then be sent to the manager. */
export function StepPreview({ tabIndex, changeTab, edits, documents }: StepProps) {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { rsId, scope } = useCardPermission()
  const { customerInfo, saveInfo } = useAppSelector(state => state.upgradeCardSlice)
  const { busy, save } = useSave()

  const close = () => {
    navigation.goBack()
    // `reloadRequests` is passed without calling it, because it is a thunk: the store calls it
    // with `getState`, from which it reads the permission for the new query.
    dispatch(reloadRequests)
  }
  const sendApprove = () =>
    save({
      // The order matters. If waiting for the edits fails, the function ends there and the request
      // isn't sent for approval.
      call: async () => {
        // Save all edits first, because the manager sees only what is saved on the server.
        await edits.waitUntilSaved()
        await upgradeCardApi.sendApproveIdentification(saveInfo.code ?? '', rsId, scope)
      },
      // `||` makes an empty message fall back to the general text too.
      onError: message => showDialog(errorDialog(message || 'Vui lòng thử lại!', 'Đã có lỗi xảy ra')),
      // The success dialog receives `close` as a callback, so sending alone doesn't leave the
      // wizard.
      next: () => showDialog(infoDialog('Gửi duyệt thành công!', close)),
    })
  return (
    <AppViewWithFullScreenLoading isLoading={busy} textLoading="Xin vui lòng đợi...">
      <StepPage
        bar={
          <StatusAction
            backTab={changeTab}
            onSend={sendApprove}
            status={customerInfo.status}
            tabIndex={tabIndex}
          />
        }
      >
        <CardRequestSummary
          cards={saveInfo.accountDTOS}
          customer={customerInfo}
          documents={documents.files}
          releaser={customerInfo.listReleaser.find(({ id }) => isSameText(id, saveInfo.releaserId))}
          request={saveInfo}
        />
      </StepPage>
    </AppViewWithFullScreenLoading>
  )
}
