/*
 * Opens the lending questionnaire for one opportunity, with a detour for customers who have no
 * code yet. A caller first builds the route parameters from an opportunity with `questionnaireOf`,
 * then passes them to the function that `useQuestionnaire` returns. That function navigates at
 * once when a customer code is present, and otherwise asks the user to onboard the customer first.
 */
import { useDialog } from '#/components/AppDialogProvider'
import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import type { Opportunity } from './opportunityTypes'

type ZoriLendingFormParams = RootRoutes['ZoriLendingForm']

/** Opens the lending questionnaire of an opportunity, though only a customer with a code can have it completed. */
export function useQuestionnaire() {
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()

  return (questionnaire: ZoriLendingFormParams, onOpen?: () => void) => {
    // Shared by the direct path and by the dialog's cancel button, so `onOpen` runs whenever the
    // form is opened, and not when the user goes to onboarding instead.
    const open = () => {
      navigation.navigate('ZoriLendingForm', questionnaire)
      onOpen?.()
    }
    // An empty string counts as no code, just like a missing value.
    if (questionnaire.customerCode) {
      open()
      return
    }
    showDialog({
      dialogType: 'info',
      title: 'Khách hàng chưa có code tại Korvel',
      message: 'Đề nghị anh/chị thực hiện Onboarding cho khách hàng trước khi hoàn thành bảng hỏi.',
      buttonAccept: {
        label: 'Thực hiện Onboarding',
        color: colors.primary,
        // Goes to the account search without calling `open`, so the questionnaire isn't opened and
        // `onOpen` doesn't run.
        onPress: () => navigation.navigate('SearchAccount'),
      },
      buttonCancel: { label: translate('close'), color: colors.clearBlue, onPress: open },
    })
  }
}

/** What the questionnaire is told; the list and the detail name the last two differently. */
export function questionnaireOf(
  opportunity: Opportunity,
  registrationNumber: string | null | undefined,
  segment: string | null | undefined,
): ZoriLendingFormParams {
  return {
    code: opportunity.code,
    zoriCode: convertString(opportunity.zoriCode),
    saleOppId: convertString(opportunity.saleOppId),
    filterStatus: convertString(opportunity.filterStatus),
    statusQuestion: convertString(opportunity.statusQuestion),
    registrationNumber: convertString(registrationNumber),
    customerType: convertString(opportunity.customerType),
    branchCode: convertString(opportunity.branchCode),
    customerName: convertString(opportunity.customerName),
    address: convertString(opportunity.address),
    segment: convertString(segment),
    customerCode: convertString(opportunity.customerCode),
    leadCode: convertString(opportunity.leadCode),
    source: convertString(opportunity.source),
  }
}
