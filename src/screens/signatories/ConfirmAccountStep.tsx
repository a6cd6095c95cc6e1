/*
 * Shows the complete opening file for checking and lets the surrounding wizard move on once it is
 * signed. The wizard drives it through the handle in `ref`: `nextStep` checks that the signatures
 * are there, and `completedSignature` has them confirmed by the server and stores the returned
 * account. `isBusy` covers the screen and also withholds the handle, during the first load and
 * during the confirmation.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import { toAppError } from '#/api/createAppError'
import { useDialog } from '#/components/AppDialogProvider'
import { AppScrollView } from '#/components/AppScrollView'
import { AppText } from '#/components/AppText'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { AppViewWithFullScreenLoading } from '#/components/AppViewWithFullScreenLoading'
import { CompWrapper } from '#/components/CompWrapper'
import { errorDialog } from '#/components/errorDialog'
import { saleApi } from '#/screens/accountOpening/saleApi'
import { saleFlowApi } from '#/screens/accountOpening/saleFlowApi'
import { setAccount } from '#/screens/accountOpening/saleFlowSlice'
import { fetchListFile } from '#/screens/accountOpening/saleUploadFileSlice'
import type { ConfirmAccountHandle } from '#/screens/accountOpening/wizardPages'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { AccountSummary } from './confirm/AccountSummary'
import { BankingInfo } from './confirm/BankingInfo'
import { CompProfile } from './confirm/CompProfile'
import { IdentifyInfo } from './confirm/IdentifyInfo'
import { SignPanel } from './confirm/SignPanel'
import { fetchListIndetify, resetListIdentify } from './selectRoleSlice'

/** The whole opening file, to be checked and signed. */
export function ConfirmAccountStep({ ref }: { ref: Ref<ConfirmAccountHandle> }) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { account, statusCheckRiskMessage } = useAppSelector(state => state.saleFlowState)
  const files = useAppSelector(state => state.saleUploadFileState)
  const hasHolders = useAppSelector(state => state.selectRoleState.listIdentify.length > 0)
  // Starts as true, so the handle is missing from the first render until the initial load is done.
  const [isBusy, setIsBusy] = useState(true)
  const { id, processDone, accountNumberBeautiful: number } = account

  const loadFiles = () => dispatch(fetchListFile(id))
  useEffectOnce(() => {
    // Holders already in the store are not fetched again. `Promise.all` accepts the undefined that
    // stands for them.
    const holders = hasHolders ? undefined : dispatch(fetchListIndetify({ onBoardingAccountId: id }))
    Promise.all([holders, loadFiles()]).then(() => setIsBusy(false))
    return () => {
      // Empties the list on leaving, so that the next visit fetches the holders anew.
      dispatch(resetListIdentify())
    }
  })

  // Returns false so that a caller can show the message and refuse the step in one expression.
  const refuse = (message: string) => {
    showDialog(errorDialog(message))
    return false
  }
  // Who has signed is not known before the files are here.
  useImperativeHandle(isBusy ? undefined : ref, () => ({
    nextStep() {
      // One file from either customer list is enough, but the RM's signature is needed as well.
      // With one file in `dataSignedKTT` and one in `dataSignedRM` the step is allowed, while
      // without the latter the dialog appears.
      const hasCustomerSigned = files.dataSignedKTT.length > 0 || files.dataSignedNDDHP.length > 0
      return (hasCustomerSigned && files.dataSignedRM.length > 0) || refuse('Vui lòng bổ sung chữ ký')
    },
    async completedSignature() {
      // With this status the step succeeds without another request to confirm.
      if (processDone === 2) return true
      setIsBusy(true)
      const outcome = await confirm(id, number)
      setIsBusy(false)
      // `confirm` reports a failure as a string instead of throwing, so the type of the result
      // tells a message from an account.
      if (typeof outcome === 'string') return refuse(outcome)
      dispatch(setAccount(outcome))
      return true
    },
  }))

  return (
    <AppViewWithFullScreenLoading isLoading={isBusy}>
      <AppScrollView contentContainerStyle={styles.page}>
        <AccountSummary />
        <BankingInfo />
        <IdentifyInfo onBoardingAccountId={id} />
        <AppViewWithErrorAndLoading
          errorString={files.responseError.error}
          loading={files.loadingList}
          retryPress={loadFiles}
          style={styles.page}
        >
          <CompProfile />
          <SignPanel />
        </AppViewWithErrorAndLoading>
        <CompWrapper>
          <AppText>
            <AppText boldOrLight="bold">Kết quả đánh giá OFSAA:</AppText> {statusCheckRiskMessage}
          </AppText>
        </CompWrapper>
      </AppScrollView>
    </AppViewWithFullScreenLoading>
  )
}

/** The opening file with its signatures taken, or why they are not. */
async function confirm(id: number | undefined, number: string | null | undefined) {
  try {
    // A chosen number is looked up again right before confirming. Without one, the lookup is
    // skipped.
    if (number && !(await isStillFree(number))) {
      return 'Tài khoản số đẹp bạn chọn đã tồn tại. Vui lòng chọn lại số tài khoản'
    }
    // The `await` is needed here: without it, a rejected request would bypass the `catch` below.
    return await saleApi.confirmSignature(id)
  } catch (error) {
    // An empty message falls back to the general text, since the caller needs something to show.
    return toAppError(error).message || 'Có lỗi xảy ra'
  }
}

async function isStillFree(number: string) {
  // Searches by length and number, so "12345678" is sent with "8". The number counts as free if
  // the first group lists at least one account, and an empty answer counts as taken.
  const groups = await saleFlowApi.beautifulAccount(String(number.length), number)
  return !!groups?.[0]?.accountList?.length
}

const styles = StyleSheet.create({ page: { gap: spacing.normal } })
