import { toAppError } from '#/api/createAppError'
import { useDialog } from '#/components/AppDialogProvider'
import { errorDialog } from '#/components/errorDialog'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { checkNullOrEmpty } from '#/utils/empty'
import { setAccount } from '../saleFlowSlice'
import { validateProfile } from '../saleValidateProfileSlice'

/** Has the opening file checked; `onChecked` follows when there is something to tell. */
export function useProfileCheck(onChecked: () => void) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const id = useAppSelector(state => state.saleFlowState.account.id)
  const { signedType, dataSigned01, dataSignedUsbCa } = useAppSelector(state => state.saleUploadFileState)
  const isChecking = useAppSelector(state => state.saleValidateProfileState.loading)

  const start = async () => {
    const [papers, reason] =
      signedType === 'freshly_signed'
        ? [dataSigned01, 'upload_dkkd_certificate_validate']
        : [dataSignedUsbCa, 'upload_account_open_profile_validate']
    if (papers.length === 0) return showDialog(errorDialog(translate(reason)))
    try {
      const { onBoardingAccountDTO: account } = await dispatch(
        validateProfile({ onBoardingAccountId: id }),
      ).unwrap()
      if (!account || checkNullOrEmpty(account)) return showDialog(errorDialog('Có lỗi xảy ra'))
      dispatch(setAccount(account))
      onChecked()
    } catch (error) {
      showDialog(errorDialog(toAppError(error).message))
    }
  }
  return { isChecking, start }
}
