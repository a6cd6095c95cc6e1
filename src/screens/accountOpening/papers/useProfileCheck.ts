/*
 * Lets the user go on from the documents only after the server has validated the account-opening
 * request. `start` first looks at the file list in the store and, if it isn't empty, hands `check`
 * and `onChecked` to `callForFile`. `check` returns the account from the validation reply.
 */
import { appError } from '#/api/appError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import type { StoredId } from '../saleFlowTypes'
import { validateProfile } from '../saleValidateProfileSlice'
import { useFileCall } from '../useFileCall'

/** Has the opening file checked; `onChecked` follows when there is something to tell. */
export function useProfileCheck(onChecked: () => void) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { busy, callForFile } = useFileCall()
  const { signedType, dataSigned01, dataSignedUsbCa } = useAppSelector(state => state.saleUploadFileState)

  const check = async (onBoardingAccountId: StoredId) => {
    const { onBoardingAccountDTO: account } = await dispatch(
      validateProfile({ onBoardingAccountId }),
    ).unwrap()
    // `unwrap` rethrows a failed request, so `check` ends either with an account that has an id or
    // with an error.
    if (account?.id === undefined) throw appError('Có lỗi xảy ra')
    return account
  }
  const start = () => {
    // With "freshly_signed" and an empty `dataSigned01`, the dialog appears and no request is
    // sent, even if `dataSignedUsbCa` has files.
    const [papers, reason] =
      signedType === 'freshly_signed'
        ? [dataSigned01, 'upload_dkkd_certificate_validate']
        : [dataSignedUsbCa, 'upload_account_open_profile_validate']
    if (papers.length === 0) showDialog(errorDialog(translate(reason)))
    else callForFile({ call: check, onDone: onChecked })
  }
  return { busy, start }
}
