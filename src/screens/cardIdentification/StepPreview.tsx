import type { AppError } from '#/api/appError'
import { useDialog } from '#/components/AppDialogProvider'
import { errorDialog } from '#/components/errorDialog'
import { infoDialog } from '#/components/infoDialog'
import { useAppSelector } from '#/store/hooks'
import { useAppNavigation } from '#/utils/navigation'
import { CardRequestSummary } from './CardRequestSummary'
import { StatusAction } from './StatusAction'
import { StepPage, type StepProps } from './StepPage'
import { upgradeCardApi } from './upgradeCardApi'
import { useCardPermission } from './useCardPermission'
import { reloadRequests } from './waitingRequests'

type Props = StepProps & { setLoadingUpdate: (isLoading: boolean) => void }

/** The request as the manager will get it. */
export function StepPreview({ changeTab, edits, setLoadingUpdate }: Props) {
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const { rsId, scope } = useCardPermission()
  const { customerInfo, saveInfo } = useAppSelector(state => state.upgradeCardSlice)

  const close = () => {
    navigation.goBack()
    reloadRequests()
  }
  const sendApprove = async () => {
    setLoadingUpdate(true)
    try {
      // The manager decides on what the server holds.
      await edits.settle()
      await upgradeCardApi.sendApproveIdentification(saveInfo.code ?? '', rsId, scope)
      showDialog(infoDialog('Gửi duyệt thành công!', close))
    } catch (error) {
      const { message } = error as AppError
      showDialog(errorDialog(message || 'Vui lòng thử lại!', 'Đã có lỗi xảy ra'))
    }
    setLoadingUpdate(false)
  }
  return (
    <StepPage
      bar={
        <StatusAction backTab={changeTab} onSend={sendApprove} status={customerInfo.status} tabIndex={3} />
      }
    >
      <CardRequestSummary
        cards={saveInfo.accountDTOS}
        customer={customerInfo}
        documents={saveInfo.image}
        releaser={customerInfo.listReleaser?.find(({ id }) => id === saveInfo.releaserId)}
        request={saveInfo}
      />
    </StepPage>
  )
}
