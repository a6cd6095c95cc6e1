/*
 * Searches for a customer's KYC history and starts the wizard for a new check. The search text,
 * the results and the errors are in the store's `kycSlice`, so they don't depend on this page
 * staying mounted. A search dispatches `fetchKycData`, while the button for a new KYC goes through
 * `useStartWizard`, which fetches the customer itself and then sets the tab index to 1. Both paths
 * use the trimmed code from the search field.
 */
import { StyleSheet } from 'react-native'
import type { AppError } from '#/api/appError'
import { config } from '#/api/config'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSave } from '#/components/feedback/useSave'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, motion, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { HistoryTable } from './HistoryTable'
import { kycApi } from './kycApi'
import { fetchKycData, isUnknownCustomer, setCustomerCode, setCustomerInfo, setTabIndex } from './kycSlice'
import { showErrorToast } from './showErrorToast'

/** Page with the customer search, the customer's KYC history, and a button to start a new KYC. */
export function CustomerPage() {
  const dispatch = useAppDispatch()
  const { customerCode, dataKyc, isLoading, showError, errorString } = useAppSelector(state => state.kycSlice)
  const { busy, start } = useStartWizard()

  // The promise from `dispatch` resolves even if the thunk fails, so without `unwrap` the catch
  // would never run. An unknown customer gets a toast; other errors are swallowed here, and the
  // table shows what the store has in `errorString`.
  const load = () =>
    dispatch(fetchKycData(customerCode.trim()))
      .unwrap()
      .catch(({ message }: AppError) => {
        if (isUnknownCustomer(message)) showErrorToast(translate('kyc_not_found_customer'))
      })
  // Does nothing while the field is blank, so opening the page without a code neither sends a
  // request nor shows a toast. The table's retry uses it too.
  const reload = () => {
    if (customerCode.trim()) load()
  }
  // Unlike `reload`, this dispatches the load for a blank field as well, and then asks for a code
  // in a toast.
  const search = () => {
    load()
    if (!customerCode.trim()) showErrorToast(translate('kyc_please_input_customer_code'), motion.toastShort)
  }
  // This page mounts again when the KYC wizard closes. Reload the KYC history, which may have a new record.
  useEffectOnce(reload)

  return (
    <AppView style={styles.page}>
      <CompWrapper title="Tìm kiếm thông tin khách hàng">
        <AppView style={styles.search}>
          <AppTextInput
            accessibilityLabel={translate('kyc_customer_code')}
            isSearch
            onChangeText={text => dispatch(setCustomerCode(text))}
            onSubmitEditing={search}
            placeholder={translate('kyc_please_input_customer_code')}
            returnKeyType="search"
            style={styles.code}
            value={customerCode}
          />
          <AppButton icon="magnify" onPress={search}>
            {translate('search')}
          </AppButton>
          <AppText boldOrLight="bold" numberOfLines={2} size="title" style={styles.name}>
            {dataKyc.customerInfo?.fullName}
          </AppText>
        </AppView>
      </CompWrapper>
      <AppView style={styles.bar}>
        <AppText boldOrLight="bold" role="heading" size="heading" style={styles.title}>
          {translate('kyc_history')}
        </AppText>
        <AppButton disabled={showError} icon="plus" onPress={start}>
          {translate('kyc_add_new')}
        </AppButton>
      </AppView>
      <HistoryTable
        errorString={errorString}
        loading={isLoading}
        retryPress={reload}
        rows={dataKyc.kycResponseDTOs}
      />
      <AppViewWithFullScreenLoading isLoading={busy} textLoading={translate('kyc_creating')} />
    </AppView>
  )
}

/** Returns a `start` function that opens the KYC wizard for the customer code in the search field. */
function useStartWizard() {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  const titles = useAppUser().getBodyRuleTitle()
  // Trimmed in the same way as in `load`, so " 123 " finds the same customer in a search and in
  // the wizard.
  const code = useAppSelector(state => state.kycSlice.customerCode.trim())
  const { BLOCK, LEVEL_RM } = AppConstants
  // Both codes must be in the same title: the division from one title and the level from another
  // don't count. A single matching title is enough, whatever other titles the user has.
  const isTrainee = titles.some(
    ({ divisionCode, levelRmCode }) => divisionCode === BLOCK.SME && levelRmCode === LEVEL_RM.SME_RMTS,
  )

  const start = () => {
    // This check comes before the one for the code, so a trainee gets the dialog even if the field
    // is blank. Either check ends `start` before a request is sent.
    if (isTrainee) {
      const mailbox = config.TRADE_FINANCE_MAILBOX
      return showDialog({
        dialogType: 'error',
        title: translate('message'),
        message: translate('kyc_message_rm_tapsu', { mailbox }),
        buttonAccept: { label: translate('understood'), color: colors.primaryBlue },
      })
    }
    if (!code) return showErrorToast(translate('kyc_please_input_customer_code'))
    // The text in the field may have changed since the last search, so the customer is fetched by
    // the current code instead of being taken from `dataKyc`.
    save({
      call: () => kycApi.getCustomerInfoByCode(code),
      onError: () => showErrorToast(translate('kyc_no_data_customer') + code),
      next: customer => {
        // Without a customer the tab index stays as it is, so the wizard doesn't open.
        if (!customer) return
        // The order matters: the customer is already in the store when the tab index changes.
        dispatch(setCustomerInfo(customer))
        dispatch(setTabIndex(1))
      },
    })
  }
  return { busy, start }
}

/**
 * `title` takes the free width of its row, which pushes the button for a new KYC to the right
 * edge. `name` likewise fills what the search field and its button leave.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    padding: spacing.normal,
  },
  code: { height: sizes.touch, width: 380 },
  name: { flex: 1 },
  page: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.normal,
    paddingHorizontal: 15,
    paddingTop: 15,
  },
  search: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal },
  title: { flex: 1 },
})
