import { StackActions } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { Pager } from '#/components/tabs/Pager'
import { useConfirmUnload } from '#/platform/runtime/unload'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useAppNavigation } from '#/utils/navigation'
import { useBeforeLeave } from '#/utils/useBeforeLeave'
import { useOpenerBackKey } from '#/utils/useOpenerBackKey'
import { usePubSub } from '#/utils/usePubSub'
import { SaleUploadFile } from './documents/SaleUploadFile'
import { useProfileCheck } from './documents/useProfileCheck'
import { ValidateProfile } from './documents/ValidateProfile'
import { EnterpriseInfoStep } from './enterprise/EnterpriseInfoStep'
import { ChooseAccount } from './number/ChooseAccount'
import { useAccountChoice } from './number/useAccountChoice'
import { OpenAccountStep } from './opening/OpenAccountStep'
import { isOpeningIncomplete } from './opening/openingProgress'
import type { EnterpriseInfoHandle, PriceHandle, SelectRoleHandle } from './pageHandles'
import { SaleFlowHeader } from './SaleFlowHeader'
import {
  clearChooseAccountState,
  getServicePackageAndRMByBranchAndCountry,
  selectIsBlocked,
} from './saleFlowSlice'
import { removeSignature } from './saleUploadFileSlice'
import { ConfirmAccountStep } from './signatories/ConfirmAccountStep'
import { SelectRoleStep } from './signatories/SelectRoleStep'
import { useScreening } from './useScreening'

const LAST_PAGE = 5

/**
 * Six-page wizard for an account-opening request. The request's `step` limits which pages the user can open.
 */
export function SaleFlowWizard() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const showDialog = useScreenDialog()
  const account = useAppSelector(state => state.saleFlowState.account)
  const { step, processDone } = account
  const isBlocked = useAppSelector(selectIsBlocked)
  const riskMessage = useAppSelector(state => state.saleFlowState.statusCheckRiskMessage)

  const [page, setPage] = useState(Math.min(step ?? 0, LAST_PAGE))
  const [isValidateOpen, setIsValidateOpen] = useState(false)
  const [passedScreenings, setPassedScreenings] = useState(0)
  const price = useRef<PriceHandle>(null)
  const enterprise = useRef<EnterpriseInfoHandle>(null)
  const roles = useRef<SelectRoleHandle>(null)

  const lists = useLoad({
    key: ['openingLists'],
    load: () => dispatch(getServicePackageAndRMByBranchAndCountry()).unwrap(),
  })

  const goTo = (index: number) => {
    const reached = step || 1
    if (reached <= LAST_PAGE && index <= reached) setPage(index)
  }
  /** Clears the signatures, because changed data has to be signed again. */
  const clearSignaturesAndGoTo = (index: number) => {
    dispatch(removeSignature())
    setPage(index)
  }
  usePubSub('NEXT_TO_UPLOAD', () => clearSignaturesAndGoTo(3))
  usePubSub('CHOOSE_ACCOUNT_AGAIN', () => {
    dispatch(clearChooseAccountState())
    setPage(0)
  })

  // If the bank rejects the account number, `step` stays at 6 and `processDone` at 0.
  const isNumberRejected = step === 6 && processDone === 0
  const choice = useAccountChoice(price, () => (isNumberRejected ? clearSignaturesAndGoTo(4) : goTo(1)))
  const check = useProfileCheck(() => setIsValidateOpen(true))
  const isResuming = page === LAST_PAGE && passedScreenings === 0 && isOpeningIncomplete(account)
  const { hasResponse, attachConfirmationPage, startScreening } = useScreening({
    isConfirming: page === 4,
    isResuming,
    onPassed: () => {
      setPassedScreenings(count => count + 1)
      setPage(LAST_PAGE)
    },
  })

  const showBlockedError = () => showDialog(errorDialog(riskMessage || 'N/A'))
  const next = () => {
    if (page === 0) choice.submit()
    if (page === 1) enterprise.current?.saveCustomerInfo(() => clearSignaturesAndGoTo(2))
    if (page === 2) roles.current?.nextStep()
    if (page === 3) check.start()
    if (page !== 4) return
    if (isBlocked) showBlockedError()
    else startScreening()
  }
  const back = () => {
    if (isBlocked) showBlockedError()
    else if (isNumberRejected) setPage(0)
    else if (page > 0) goTo(page - 1)
  }
  const leave = () => {
    if (page === 1 && enterprise.current) navigation.goBack()
    else navigation.dispatch(StackActions.popTo('SearchAccount'))
  }
  useConfirmUnload(page === 1)
  useBeforeLeave(goOnLeaving => {
    if (page !== 1 || !enterprise.current) return true
    enterprise.current.saveDraftCustomerInfo(goOnLeaving)
    return false
  })
  useOpenerBackKey(opened => {
    if (opened > 0) navigation.navigate('SaleFlow', undefined, { merge: true })
    leave()
    return true
  })

  return (
    <AppViewWithFullScreenLoading isLoading={choice.busy || check.busy || (isResuming && !hasResponse)}>
      <AppView style={SharedFormStyles.container}>
        <SaleFlowHeader
          onBack={back}
          onClose={leave}
          onNext={next}
          onStep={index => (isBlocked ? showBlockedError() : goTo(index))}
          page={page}
        />
        <AppViewWithErrorAndLoading
          {...lists}
          style={styles.body}
          styleError={styles.body}
          styleLoading={styles.body}
        >
          <Pager lazy page={page}>
            <ChooseAccount priceRef={price} />
            <EnterpriseInfoStep ref={enterprise} />
            <SelectRoleStep ref={roles} />
            <SaleUploadFile />
            <ConfirmAccountStep ref={attachConfirmationPage} />
            {/* Remount the page after each passed financial crime screening, so that it continues the account
                opening. */}
            <OpenAccountStep
              key={passedScreenings}
              onResume={passedScreenings === 0 ? () => setPage(4) : undefined}
            />
          </Pager>
        </AppViewWithErrorAndLoading>
      </AppView>
      {isValidateOpen && <ValidateProfile onClose={() => setIsValidateOpen(false)} onLabelPress={goTo} />}
    </AppViewWithFullScreenLoading>
  )
}

const styles = StyleSheet.create({
  body: { flex: 1 },
})
