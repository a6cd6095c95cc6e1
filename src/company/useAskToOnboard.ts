import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'

/** Returns a function that asks the user to onboard a customer who has no customer code yet. */
export function useAskToOnboard() {
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  return (onClose?: () => void) =>
    showDialog({
      dialogType: 'info',
      title: 'Khách hàng chưa có code tại Korvel',
      message: 'Đề nghị anh/chị thực hiện Onboarding cho khách hàng trước khi hoàn thành bảng hỏi.',
      buttonAccept: {
        label: 'Thực hiện Onboarding',
        color: colors.primary,
        onPress: () => navigation.navigate('SearchAccount'),
      },
      buttonCancel: { label: translate('close'), color: colors.clearBlue, onPress: onClose },
    })
}
