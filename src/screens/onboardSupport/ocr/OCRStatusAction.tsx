import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { copyText } from '#/platform/device/clipboard'
import { useAppSelector } from '#/store/hooks'
import { COLORS, colors } from '#/theme/tokens'
import { NoteAction } from '../NoteAction'
import { onboardSupportApi } from '../onboardSupportApi'
import type { RequestId, SupportStatusChange } from '../onboardSupportTypes'
import { noCorrections, readCorrections } from '../openRequest'
import { StatusCard } from '../StatusCard'
import { useStatusAction } from '../useStatusAction'
import { useSupportPermission } from '../useSupportPermission'

type Props = {
  id: RequestId
  isApprove?: boolean
  editable: boolean
  onPressEdit: () => void
  /** True if the RM has corrected the OCR data and the corrections are valid. */
  submit: boolean
}

const completionNotes = [
  'Đã hỗ trợ cập nhật thông tin',
  'Đã liên hệ khách hàng',
  'Hồ sơ không hợp lệ, thực hiện mở tại quầy',
  'Thực hiện mở Velquin RM',
]

/** Section with the status of the support request, and the buttons for the RM or the manager. */
export function OCRStatusAction({ id, isApprove, editable, onPressEdit, submit }: Props) {
  const { status, deepLink } = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const permission = useSupportPermission()
  const changeStatus = useStatusAction()

  const setStatus = (step: string, successMessage: string, more?: Partial<SupportStatusChange>) => {
    const body = { ...noCorrections, reason: '', ...more, step, ...permission }
    changeStatus({
      call: () => onboardSupportApi.updateRequestSupport(id, body),
      successMessage,
      tabIndex: isApprove ? 7 : 6,
    })
  }
  const completeButton = (
    <NoteAction
      kind="complete"
      onConfirm={reason => setStatus('05', 'Đã cập nhật thành công', { reason })}
      suggestions={completionNotes}
    />
  )

  const buttons = () => {
    if (isApprove) {
      return (
        status === '02' && (
          <>
            <NoteAction
              kind="reject"
              onConfirm={reason => setStatus('03', 'Đã cập nhật thành công', { reason })}
            />
            <AppButton onPress={() => setStatus('04', 'Đã duyệt thành công!')}>Phê duyệt</AppButton>
          </>
        )
      )
    }
    switch (status) {
      case '01':
      case '03':
        return editable ? (
          <>
            <AppButton onPress={onPressEdit} style={styles.cancel}>
              Huỷ
            </AppButton>
            <AppButton
              disabled={!submit}
              onPress={() => setStatus('02', 'Đã gửi duyệt thành công!', readCorrections())}
            >
              Gửi duyệt
            </AppButton>
          </>
        ) : (
          <>
            <AppButton mode="quiet" onPress={onPressEdit}>
              Chỉnh sửa
            </AppButton>
            {completeButton}
          </>
        )
      case '02':
        return completeButton
      case '04':
      case '05':
        return (
          <>
            {!!deepLink && <DeepLink link={deepLink} />}
            {status === '04' && completeButton}
          </>
        )
    }
  }
  return <StatusCard>{buttons()}</StatusCard>
}

/** Shows the link with which the customer can continue the registration. */
function DeepLink({ link }: { link: string }) {
  const { showDialog } = useDialog()
  const copy = async () => {
    await copyText(link)
    showDialog(infoDialog('Đã sao chép link tiếp luồng'))
  }
  return (
    <>
      <AppText numberOfLines={1} style={styles.link}>
        {link}
      </AppText>
      <AppButton accessibilityLabel="Sao chép link" icon="content-copy" mode="quiet" onPress={copy} />
    </>
  )
}

const styles = StyleSheet.create({
  cancel: { backgroundColor: COLORS.primaryRed },
  link: { color: colors.primary, flexShrink: 1 },
})
