/*
 * Offers the actions that fit the role and the status of the support request, inside the status
 * card. `props.isApprove` selects the manager's buttons or the RM's, and without `enableAction`
 * the card has none. Each action hands its API call, success message and tab index to the function
 * from `useStatusAction`. Saving and sending for approval are left to the parent through
 * callbacks.
 */
import { AppButton } from '#/components/buttons/AppButton'
import { useAppSelector } from '#/store/hooks'
import { NoteAction } from './NoteAction'
import { onboardSupportApi } from './onboardSupportApi'
import type { CATabProps } from './onboardSupportTypes'
import { patchRequest, sortSteps } from './openRequest'
import { StatusCard } from './StatusCard'
import { useStatusAction } from './useStatusAction'
import { useSupportPermission } from './useSupportPermission'

/** Card with the status of the support request, and the buttons for the RM or the manager. */
export function CAStatusAction(props: CATabProps) {
  return (
    <StatusCard>
      {props.enableAction && (props.isApprove ? <ManagerActions /> : <RMActions {...props} />)}
    </StatusCard>
  )
}

function RMActions({ editable, onPressEdit, onSendApprove }: CATabProps) {
  const { id, status, approve } = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const isComplete = useAppSelector(state => state.onboardSupportState.enableSendRequestCA)
  const permission = useSupportPermission()
  const changeStatus = useStatusAction()

  if (!status || !['01', '02', '03', '04'].includes(status)) return null
  // Status '03' stays editable only while `approve` is falsy. Statuses '02' and '04' pass the
  // check above but offer nothing except completing the request.
  const canEdit = status === '01' || (status === '03' && !approve)
  // While editing, saving and sending replace the complete action. Saving is possible with
  // incomplete data, but sending requires `enableSendRequestCA`.
  if (canEdit && editable) {
    return (
      <>
        <AppButton mode="quiet" onPress={onPressEdit}>
          Lưu
        </AppButton>
        <AppButton disabled={!isComplete} onPress={onSendApprove}>
          Gửi duyệt
        </AppButton>
      </>
    )
  }
  // Runs with the reason that `NoteAction` passes to `onConfirm`.
  const finish = (reason: string) =>
    changeStatus({
      call: () => onboardSupportApi.finishRequestSupport(id ?? 0, { reason, ...permission }),
      successMessage: 'Đã cập nhật thành công',
      tabIndex: 6,
    })
  return (
    <>
      {canEdit && (
        <AppButton mode="quiet" onPress={onPressEdit}>
          Chỉnh sửa
        </AppButton>
      )}
      <NoteAction kind="complete" onConfirm={finish} />
    </>
  )
}

function ManagerActions() {
  const { id, status } = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const permission = useSupportPermission()
  const change = useStatusAction()

  // The manager can act only in status '02', the same status that `StepRow` requires for repeating
  // a step.
  if (status !== '02') return null
  const reject = (reason: string) =>
    change({
      call: () => onboardSupportApi.rejectRequestSupport(id ?? 0, { reason, ...permission }),
      successMessage: 'Đã cập nhật thành công',
      tabIndex: 7,
    })
  const approve = () =>
    change({
      // Approving asks for no note, so the reason is empty. `id` comes after the spread, so the
      // permission fields can't overwrite it.
      call: () => onboardSupportApi.approveRequestSupport({ reason: '', ...permission, id: id ?? 0 }),
      successMessage: 'Đã duyệt thành công!',
      tabIndex: 7,
      // The reply's `status` is renamed because it is the outcome of the approval, not the status
      // code of the request. It isn't written to the store.
      onReply: ({ updateDateCbql, nameCbql, reasonCbql, rmCbql, infoApproves, status: outcome }) => {
        const decision = { updateDateCbql, nameCbql, reasonCbql, rmCbql }
        // Happens for a failed outcome too, so the decision and the steps on screen match the
        // reply in either case.
        patchRequest(id, () => ({ ...decision, infoApproves: sortSteps(infoApproves) }))
        return outcome === 'FAIL' ? 'Lỗi phê duyệt!' : undefined
      },
    })
  return (
    <>
      <NoteAction kind="reject" onConfirm={reject} />
      <AppButton onPress={approve}>Phê duyệt</AppButton>
    </>
  )
}
