/*
 * Shows the summary page and gives the wizard a handle to check and submit the signatures. On
 * mount it loads the signatories, if the store has none, and the files. `nextStep` only checks
 * that the required signatures are present. `completedSignature` submits them through `confirm`,
 * which first makes sure that a chosen vanity account number is still available.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import { appError } from '#/api/appError'
import { AppText } from '#/components/basics/AppText'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import type { ConfirmAccountHandle } from '../pageHandles'
import { saleApi } from '../saleApi'
import { saleFlowApi } from '../saleFlowApi'
import type { StoredId } from '../saleFlowTypes'
import { fetchListFile } from '../saleUploadFileSlice'
import { useAccountUpdate } from '../useAccountUpdate'
import { AccountSummary } from './confirm/AccountSummary'
import { BankingInfo } from './confirm/BankingInfo'
import { CompProfile } from './confirm/CompProfile'
import { IdentifyInfo } from './confirm/IdentifyInfo'
import { SignPanel } from './confirm/SignPanel'
import { fetchListIndetify, resetListIdentify } from './selectRoleSlice'

/** Page 5 of the wizard: a summary of the account-opening request, and the signatures. */
export function ConfirmAccountStep({ ref }: { ref: Ref<ConfirmAccountHandle> }) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { account, statusCheckRiskMessage } = useAppSelector(state => state.saleFlowState)
  const files = useAppSelector(state => state.saleUploadFileState)
  // Selects a boolean rather than the list, so this selector causes a new render only when the
  // list becomes empty or stops being empty.
  const hasHolders = useAppSelector(state => state.selectRoleState.listIdentify.length > 0)
  // Starts as true because the effect runs only after the first render. Otherwise the handle would
  // be attached before loading begins.
  const [isLoading, setIsLoading] = useState(true)
  const { busy, updateAccount } = useAccountUpdate()
  const isBusy = isLoading || busy
  const { id, step, processDone, accountNumberBeautiful: number } = account

  const loadFiles = () => dispatch(fetchListFile(id))
  useEffectOnce(() => {
    // An undefined entry counts as done in `Promise.all`, so with signatories in the store only
    // the files are awaited. A dispatched thunk resolves even if its request fails, so the loading
    // ends in that case too, and a file error appears with a retry below.
    const holders = hasHolders ? undefined : dispatch(fetchListIndetify({ onBoardingAccountId: id }))
    Promise.all([holders, loadFiles()]).then(() => setIsLoading(false))
    return () => {
      dispatch(resetListIdentify())
    }
  })

  // Attach the ref only after the signatures have loaded, because `nextStep` checks them.
  useImperativeHandle(isBusy ? undefined : ref, () => ({
    nextStep() {
      // One customer signature is enough, but the RM's is always required. For example, the legal
      // representative and the RM together pass, while the chief accountant and the legal
      // representative without the RM get the dialog and false.
      const hasCustomerSigned = files.dataSignedKTT.length > 0 || files.dataSignedNDDHP.length > 0
      const isSigned = hasCustomerSigned && files.dataSignedRM.length > 0
      if (!isSigned) showDialog(errorDialog('Vui lòng bổ sung chữ ký'))
      return isSigned
    },
    // At step 6 the signatures are submitted, from step 7 on `onAccepted` runs at once. A missing
    // step becomes NaN, which fails the comparison, so the signatures are submitted.
    completedSignature(onAccepted) {
      // Don't submit the signatures if the account already exists.
      if (processDone === 2 || Number(step) >= 7) onAccepted()
      else updateAccount({ call: () => confirm(id, number), onDone: onAccepted })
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

/** Submits the signatures. Throws if the chosen vanity account number is no longer available. */
async function confirm(id: StoredId, number: string | null | undefined) {
  // Without a vanity account number there is nothing to check. Otherwise the check must come
  // before `confirmSignature`, so that nothing is submitted for a number that is taken.
  if (number) {
    // Searches for the full number at its own length: for "12345678" the length is "8", so only
    // the number itself can match. An empty reply and a first group without numbers both mean that
    // it is no longer available.
    const [group] = await saleFlowApi.beautifulAccount(String(number.length), number)
    if (!group?.accountList.length) {
      throw appError('Tài khoản số đẹp bạn chọn đã tồn tại. Vui lòng chọn lại số tài khoản')
    }
  }
  return saleApi.confirmSignature(id)
}

const styles = StyleSheet.create({ page: { gap: spacing.normal } })
