/*
 * Checks that the one mandatory document exists before it asks the server to validate the request.
 * `start` hands `check` to `useAccountUpdate`, which supplies the account id and receives the
 * account from the answer.
 */
import { appError } from '#/api/appError'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import type { StoredId } from '../saleFlowTypes'
import { saleUploadFileApi } from '../saleUploadFileApi'
import { validateProfile } from '../saleValidateProfileSlice'
import { useAccountUpdate } from '../useAccountUpdate'

const { PROFILE_SALE_TYPE } = AppConstants

/** Returns a `start` function that validates the account-opening request. */
export function useProfileCheck(onChecked: () => void) {
  const dispatch = useAppDispatch()
  const { busy, updateAccount } = useAccountUpdate()
  // Each way of signing has its own list for the mandatory document.
  const { signedType, dataSigned01, dataSignedUsbCa } = useAppSelector(state => state.saleUploadFileState)

  const check = async (onBoardingAccountId: StoredId) => {
    // The three values belong together: the local list, the kind to look for on the server and the
    // message if both lack it.
    const [documents, kind, reason] =
      signedType === 'freshly_signed'
        ? [dataSigned01, PROFILE_SALE_TYPE.DKKD, 'upload_dkkd_certificate_validate']
        : [dataSignedUsbCa, PROFILE_SALE_TYPE.USB_CA, 'upload_account_open_profile_validate']
    // If the required document isn't in the store, look for it in the server's list of uploaded files.
    const isUploaded =
      documents.length > 0 ||
      (await saleUploadFileApi.fetchListFile(onBoardingAccountId)).some(({ fileType }) => fileType === kind)
    // Throwing here keeps the validation request from being sent without the mandatory document.
    if (!isUploaded) throw appError(translate(reason))
    const { onBoardingAccountDTO: account } = await dispatch(
      validateProfile({ onBoardingAccountId }),
    ).unwrap()
    // An answer without an account id is treated as a failure, even though the request succeeded.
    if (account?.id === undefined) throw appError('Có lỗi xảy ra')
    return account
  }
  return { busy, start: () => updateAccount({ call: check, onDone: onChecked }) }
}
