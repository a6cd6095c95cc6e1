/*
 * Keeps the whole KYC record in one state and hands it, with one shared change function, to the
 * page that `currentPage` selects. The pages send updater functions back through `change`, so the
 * record survives moving between pages. The next button runs the validator of the current page: an
 * error stops there with a toast, otherwise the wizard moves on or, on the last page, sends the
 * record to the server. Successful creation and the exit button both leave through `exit`, which
 * resets the tab index in the store.
 */
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { showToast } from '#/components/feedback/AppToastHost'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSave } from '#/components/feedback/useSave'
import { AppStepIndicator } from '#/components/tabs/AppStepIndicator'
import { translate } from '#/i18n/translate'
import { useConfirmUnload } from '#/platform/runtime/unload'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, motion, radii, spacing } from '#/theme/tokens'
import { kycApi } from '../kycApi'
import { initKycData, prepareForApproval } from '../kycRecord'
import { setTabIndex } from '../kycSlice'
import type { ChangeKyc } from '../kycTypes'
import { showErrorToast } from '../showErrorToast'
import { pageValidators } from './pageValidators'
import { StepFour } from './StepFour'
import { StepOne } from './StepOne'
import { StepThree } from './StepThree'
import { type FormHandle, StepTwo } from './StepTwo'

/**
 * There are five labels, but only the indexes 0 to 3 have a page below. `currentPage` also selects
 * the validator, so labels, validators and pages must keep the same order.
 */
const steps = ['kyc_select_transaction', 'kyc_input_info', 'kyc_upload_file', 'kyc_confirm', 'kyc_complete']

/** Wizard that creates a KYC record in four pages. If the user closes it early, the entered data is lost. */
export function MainStepper() {
  const dispatch = useAppDispatch()
  const customer = useAppSelector(state => state.kycSlice.customerInfo)
  // The initializer runs on the first render only, so a later change of `customer` doesn't replace
  // what the user has entered.
  const [kycData, setKycData] = useState(() => initKycData(customer))
  const [currentPage, setCurrentPage] = useState(0)
  // Only the second page attaches this handle. It is null while another page is shown, hence the
  // optional call in `next`.
  const form = useRef<FormHandle>(null)
  const { busy, save } = useSave()
  const isLast = currentPage === pageValidators.length - 1
  const [isFormEdited, setIsFormEdited] = useState(false)
  useConfirmUnload(isFormEdited)

  const exit = () => dispatch(setTabIndex(0))
  const create = () => {
    const record = prepareForApproval(kycData)
    const showSaveError = () => showErrorToast(translate('kyc_saved_error'))
    // The new state is only visible in the next render, so the request below sends the local
    // `record` instead of `kycData`.
    setKycData(record)
    save({
      call: () => kycApi.requestCreateKyc(record),
      onError: showSaveError,
      next: isCreated => {
        // A falsy result counts as a failure as well. The wizard then stays open and keeps the
        // record, so the user can try again.
        if (!isCreated) return showSaveError()
        showToast({ type: 'success_create', text1: translate('kyc_saved_success'), position: 'top' })
        exit()
      },
    })
  }
  const next = () => {
    // A page without a validator gives undefined here and counts as valid.
    const error = pageValidators[currentPage]?.(kycData)
    if (error) {
      if (error.field) form.current?.onCommandError(error.field)
      showErrorToast(error.message, motion.toastShort)
    } else if (isLast) create()
    else setCurrentPage(currentPage + 1)
  }

  const change: ChangeKyc = update => {
    // `update` receives the latest record, so changes that arrive shortly after each other, or
    // after a request, don't overwrite one another.
    setKycData(update)
    // The first step only has a checkbox, so closing the browser tab doesn't need a confirmation yet.
    if (currentPage > 0) setIsFormEdited(true)
  }
  const page = { kycData, onChange: change }
  return (
    <AppView style={styles.wizard}>
      <AppView style={[styles.bar, styles.actions]}>
        <AppButton accessibilityLabel="Thoát" icon="arrow-left" mode="plain" onPress={exit} />
        <AppView style={styles.gap} />
        <AppButton
          icon="chevron-left"
          mode="quiet"
          onPress={() => setCurrentPage(Math.max(currentPage - 1, 0))}
        >
          Quay lại
        </AppButton>
        <AppButton icon="chevron-right" iconAtEnd onPress={next}>
          {translate(isLast ? 'complete' : 'kyc_next')}
        </AppButton>
      </AppView>
      <AppView style={styles.bar}>
        <AppStepIndicator
          currentPosition={currentPage}
          labels={steps.map(key => translate(key))}
          ticksFinished
        />
      </AppView>
      {currentPage === 0 && <StepOne {...page} />}
      {currentPage === 1 && <StepTwo {...page} ref={form} />}
      {currentPage === 2 && <StepThree {...page} />}
      {currentPage === 3 && <StepFour {...page} />}
      <AppViewWithFullScreenLoading isLoading={busy} textLoading={translate('kyc_creating')} />
    </AppView>
  )
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: spacing.sm },
  bar: { backgroundColor: colors.white, borderRadius: radii.card, padding: spacing.sm },
  gap: { flex: 1 },
  wizard: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.normal,
    paddingHorizontal: 15,
    paddingTop: 15,
  },
})
