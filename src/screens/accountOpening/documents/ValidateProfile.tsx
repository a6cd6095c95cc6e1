/*
 * Presents the outcome of a profile validation that has already run; it sends no request itself.
 * The check marks come from `saleValidateProfileState`, whereas the customer level in
 * `saleFlowState` decides the message and the footer button. Depending on that level, the button
 * either accepts the profile and moves the wizard on, or closes the sheet so that the user can
 * supply what is lacking.
 */
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import type { OnboardingAccount } from '../saleFlowTypes'

const { CUSTOMER_LEVEL, STEP4 } = AppConstants

/**
 * Pairs of a field in the validation result and the translation key of its label, in display
 * order. `as const` keeps the field names literal, so that `data[field]` is type-checked.
 */
const documents = [
  ['businessRegistration', 'profile_business_registration'],
  ['serviceContract', 'profile_service_contract'],
  ['appointmentDecision', 'profile_appointment_decision'],
  ['authorizationLetter', 'profile_authorization_letter'],
  ['commitmentFormChiefAccountant', 'profile_commitment_accountant'],
  ['usbca', 'usb_ca_signed_profile'],
  ['businessPremisesPhoto', 'profile_business_premises_hoto'],
] as const

/**
 * `onLabelPress` receives the number of the wizard page to open.
 */
type Props = { onClose: () => void; onLabelPress: (page: number) => void }

/** Shows whether the customer's data and documents are complete. */
export function ValidateProfile({ onClose, onLabelPress }: Props) {
  const data = useAppSelector(state => state.saleValidateProfileState.data)
  const account = useAppSelector(state => state.saleFlowState.account)
  // Undefined for levels that need no message; the notice is then left out.
  const resultMessage = resultMessageFor(account)
  const isComplete = account.customerLevel === CUSTOMER_LEVEL.LEVEL_3
  // A level that is neither `LEVEL_3` nor `LEVEL_1` leaves both flags false, so the sheet has no
  // footer button and can only be closed.
  const isMissing = account.customerLevel === CUSTOMER_LEVEL.LEVEL_1

  // Page 2 opens only if the role check is explicitly false. If `chooseRole` is true or undefined,
  // the sheet just closes and the user stays on the current page.
  const supplement = () => {
    onClose()
    if (data.chooseRole === false) onLabelPress(2)
  }
  // Runs only for `LEVEL_3`, because the footer passes `supplement` for the other level that has a
  // button.
  const accept = () => {
    onClose()
    onLabelPress(STEP4)
  }
  // Comparing with `=== true` turns an absent result into false, so these checks show the failed
  // icon until a result says otherwise. Lines without `isPass` are plain captions and get no icon.
  return (
    <ModalSheet
      footer={
        (isComplete || isMissing) && (
          <AppButton onPress={isComplete ? accept : supplement} uppercase>
            {translate(isComplete ? 'accept' : 'additional_profile')}
          </AppButton>
        )
      }
      onClose={onClose}
      onRequestClose={onClose}
      style={styles.sheet}
      title={translate('profile_validate')}
    >
      <CheckLine bold isPass={data.chooseAccount === true} title={translate('sale_validate_step1')} />
      <CheckLine bold isPass={data.companyInfo === true} title={translate('sale_validate_step2')} />
      <AppView style={styles.box}>
        <CheckLine bold isPass={data.chooseRole === true} title={translate('sale_validate_step3')} />
        <CheckLine title={translate('sale_resgister_approve')} />
        <CheckLine title={translate('enter_role_information')} />
      </AppView>
      <AppView style={styles.box}>
        <CheckLine bold title={translate('sale_validate_step4')} />
        {documents.map(([field, key]) => {
          // True and false both produce a line; false gives the failed icon.
          const isPass = data[field]
          // There is no validation result for documents that this customer doesn't need.
          if (typeof isPass !== 'boolean') return null
          // Some translations may already start with a bullet. Removing it before adding one gives
          // the same text either way: both `• A` and `A` become `• A`.
          return <CheckLine isPass={isPass} key={field} title={`• ${translate(key).replace('• ', '')}`} />
        })}
      </AppView>
      {resultMessage && (
        <AppText boldOrLight="bold" style={[styles.notice, resultMessage.isUrgent && styles.urgent]}>
          {resultMessage.text}
        </AppText>
      )}
    </ModalSheet>
  )
}

/**
 * Chooses the notice by level, and by `processDone` only for `LEVEL_1`. For example, `LEVEL_1`
 * with `processDone` 0 gives the urgent red text, and `LEVEL_1` with `processDone` 1 gives the
 * neutral one.
 */
function resultMessageFor({ customerLevel, processDone }: OnboardingAccount) {
  if (customerLevel === 0) return { text: 'Đã có lỗi xảy ra!' }
  if (customerLevel === CUSTOMER_LEVEL.LEVEL_3) return { text: translate('confirm_register_acc_level3') }
  // An undefined level ends here too, without a message.
  if (customerLevel !== CUSTOMER_LEVEL.LEVEL_1) return
  if (processDone === 0) return { text: translate('error_acc_lelev1'), isUrgent: true }
  return { text: translate('can_not_open_to_level3') }
}

/** One line of the validation result. The icon shows whether the check has passed. */
function CheckLine({ title, isPass, bold }: { title: string; isPass?: boolean; bold?: boolean }) {
  // Undefined differs from false here: undefined hides the icon, false shows the failed one. The
  // label puts the result into words for screen readers, since the icon carries no text.
  return (
    <AppView style={styles.line}>
      <AppText boldOrLight={bold ? 'bold' : undefined} style={[styles.title, !bold && styles.quiet]}>
        {title}
      </AppText>
      {isPass !== undefined && (
        <AppView accessibilityLabel={isPass ? 'Đạt' : 'Chưa đạt'} role="img">
          <AppMaterialIcon
            color={isPass ? colors.primary : COLORS.primaryRed100}
            name={isPass ? 'check-circle' : 'close-circle-outline'}
          />
        </AppView>
      )}
    </AppView>
  )
}

/**
 * `flex: 1` on the title pushes the icons to the right edge, where they line up.
 */
const styles = StyleSheet.create({
  box: {
    borderColor: colors.borderGrey,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    gap: spacing.sm,
    // Negative margins move the border outwards, so that the text inside the box is aligned with the text
    // outside.
    marginHorizontal: -spacing.sm - borders.thin,
    padding: spacing.sm,
  },
  line: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal },
  notice: { textAlign: 'center' },
  quiet: { color: COLORS.labelTextColor },
  sheet: { width: '75%' },
  title: { flex: 1 },
  urgent: { color: COLORS.primaryRed100 },
})
