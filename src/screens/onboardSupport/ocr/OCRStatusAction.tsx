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
  /** Whether there are corrections to send. */
  submit: boolean
}

const completions = [
  'Đã hỗ trợ cập nhật thông tin',
  'Đã liên hệ khách hàng',
  'Hồ sơ không hợp lệ, thực hiện mở tại quầy',
  'Thực hiện mở Velquin RM',
]

/** What the RM or the manager can do with the papers in the request's status. */
export function OCRStatusAction({ id, isApprove, editable, onPressEdit, submit }: Props) {
  const { status, deepLink } = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const permission = useSupportPermission()
  const change = useStatusAction()

  const ask = (step: string, done: string, more?: Partial<SupportStatusChange>) => {
    const body = { ...noCorrections, reason: '', ...more, step, ...permission }
    change({
      call: () => onboardSupportApi.updateRequestSupport(id, body),
      done,
      tabIndex: isApprove ? 7 : 6,
    })
  }
  const complete = (
    <NoteAction
      kind="complete"
      onConfirm={reason => ask('05', 'Đã cập nhật thành công', { reason })}
      suggestions={completions}
    />
  )

  const buttons = () => {
    if (isApprove) {
      return (
        status === '02' && (
          <>
            <NoteAction kind="reject" onConfirm={reason => ask('03', 'Đã cập nhật thành công', { reason })} />
            <AppButton onPress={() => ask('04', 'Đã duyệt thành công!')}>Phê duyệt</AppButton>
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
              onPress={() => ask('02', 'Đã gửi duyệt thành công!', readCorrections())}
            >
              Gửi duyệt
            </AppButton>
          </>
        ) : (
          <>
            <AppButton mode="quiet" onPress={onPressEdit}>
              Chỉnh sửa
            </AppButton>
            {complete}
          </>
        )
      case '02':
        return complete
      case '04':
      case '05':
        return (
          <>
            {!!deepLink && <DeepLink link={deepLink} />}
            {status === '04' && complete}
          </>
        )
    }
  }
  return <StatusCard>{buttons()}</StatusCard>
}

/** Leads the customer on; the RM sends it. */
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
