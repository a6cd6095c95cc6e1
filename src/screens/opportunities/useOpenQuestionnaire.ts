/*
 * Opens the lending questionnaire for an opportunity. `questionnaireParams` turns the opportunity
 * into route parameters, and the function from `useOpenQuestionnaire` takes them and decides
 * whether to navigate at once or ask about onboarding first. The `customerCode` among the
 * parameters makes that decision, so it has to be filled in whenever the customer has one.
 */
import { useAskToOnboard } from '#/company/useAskToOnboard'
import { convertString } from '#/utils/empty'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import type { Opportunity } from './opportunityTypes'

type ZoriLendingFormParams = RootRoutes['ZoriLendingForm']

/**
 * Returns a function that opens the lending questionnaire. If the customer has no customer code yet, a dialog
 * first offers to start their onboarding.
 */
export function useOpenQuestionnaire() {
  const navigation = useAppNavigation()
  const askToOnboard = useAskToOnboard()

  return (questionnaire: ZoriLendingFormParams, onOpen?: () => void) => {
    // Both paths share this function, so `onOpen` runs only when the questionnaire is really
    // opened, right after the navigation call.
    const open = () => {
      navigation.navigate('ZoriLendingForm', questionnaire)
      onOpen?.()
    }
    if (questionnaire.customerCode) open()
    else askToOnboard(open)
  }
}

/** Returns the route parameters that open an opportunity's questionnaire. */
export function questionnaireParams(
  opportunity: Opportunity,
  registrationNumber: string | null | undefined,
  segment: string | null | undefined,
): ZoriLendingFormParams {
  // The registration number and segment are separate arguments because list rows and details keep
  // them in different places: a row has `registrationNumber` and `segment`, details have
  // `businessRegistrationNumber` and `customerInfo.segment`.
  return {
    code: convertString(opportunity.code),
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
