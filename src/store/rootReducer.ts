/*
 * Builds the single reducer that the store runs for each action. Normally an action goes straight
 * to the combined slices, each of which computes its own part of the state. The action
 * `sessionEnded` takes another path: the old state is dropped, the slices start again from their
 * initial values, and one field of the notification state is carried over. Because this happens
 * above the slices, a slice added to the map is reset as well, without handling `sessionEnded`
 * itself.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit'
import { tariffReducer } from '#/catalogue/tariffSlice'
import { contactListReducer } from '#/company/data/contactListSlice'
import { customerReducer } from '#/company/data/customerSlice'
import { furtherMiningInformationKHTNReducer } from '#/company/data/furtherMiningInformationKHTNSlice'
import { furtherMiningInformationReducer } from '#/company/data/furtherMiningInformationSlice'
import { saleFlowReducer } from '#/screens/accountOpening/saleFlowSlice'
import { saleUploadFileReducer } from '#/screens/accountOpening/saleUploadFileSlice'
import { saleValidateProfileReducer } from '#/screens/accountOpening/saleValidateProfileSlice'
import { addRoleReducer } from '#/screens/accountOpening/signatories/addRoleSlice'
import { selectRoleReducer } from '#/screens/accountOpening/signatories/selectRoleSlice'
import { interbankReducer } from '#/screens/bankRates/interbankSlice'
import { calendarReducer } from '#/screens/calendar/calendarSlice'
import { createCalendarReducer } from '#/screens/calendar/createCalendarSlice'
import { todoEventReducer } from '#/screens/calendar/todoEventSlice'
import { campaignReducer } from '#/screens/campaigns/campaignSlice'
import { upgradeCardReducer } from '#/screens/cardIdentification/upgradeCardSlice'
import { coachingReducer } from '#/screens/coaching/coachingSlice'
import { customerV2Reducer } from '#/screens/customers/customerSliceV2'
import { revenueDashboardReducer } from '#/screens/dashboard/business/revenueDashboardSlice'
import { dashboardReducer } from '#/screens/dashboard/dashboardSlice'
import { incomeDashboardReducer } from '#/screens/dashboard/income/incomeDashboardSlice'
import { interestReducer } from '#/screens/interest/interestSlice'
import { kycReducer } from '#/screens/kyc/kycSlice'
import { potentialCustomerReducer } from '#/screens/leads/potentialCustomerSlice'
import { notificationReducer } from '#/screens/notifications/notificationSlice'
import { notifyBirthdayReducer } from '#/screens/notifications/notifyBirthdaySlice'
import { onboardSupportReducer } from '#/screens/onboardSupport/onboardSupportSlice'
import { detailSalesOpportunitiesReducer } from '#/screens/opportunities/detailSalesOpportunitiesSlice'
import {
  createSalesOpportunitiSlice,
  updateSalesOpportunitiesSlice,
} from '#/screens/opportunities/opportunityFormSlices'
import { saleOpportunityFilterReducer } from '#/screens/opportunities/saleOpportunityFilterSlice'
import { overlayReducer } from '#/screens/overlay/overlaySlice'
import { zoriLendingFormReducer } from '#/screens/questionnaire/zoriLendingFormSlice'
import { salekitReducer } from '#/screens/salekit/salekitSlice'
import { customerlimitReducer } from '#/screens/saleManagement/customerlimitSlice'
import { microlendingReducer } from '#/screens/saleManagement/microlendingSlice'
import { onboardListReducer } from '#/screens/saleManagement/onboardListSlice'
import { regionReducer } from '#/screens/saleManagement/RegionSlice'
import { tenderDataReducer } from '#/screens/saleManagement/tenderDataSlice'
import {
  saleOpportunityAddSlice,
  saleOpportunityDetailSlice,
} from '#/screens/saleOnboarding/opportunityDraftSlices'
import { saleOnboardingDetailReducer } from '#/screens/saleOnboarding/saleOnboardingDetailSlice'
import { saleOnboardingSlice } from '#/screens/saleOnboarding/saleOnboardingSlice'
import { saleOpportunitySlice } from '#/screens/saleOnboarding/saleOpportunitySlice'
import { sellTargetReducer } from '#/screens/saleOnboarding/sellTargetSlice'
import { warningReducer } from '#/screens/warnings/warningSlice'
import { warningV2Reducer } from '#/screens/warnings/warningSliceV2'
import { counterReducer } from '#/session/counterSlice'
import { evaluateReducer } from '#/session/evaluateSlice'
import { tabBarNavigatorReducer } from '#/session/tabBarNavigatorSlice'
import { userReducer } from '#/session/userSlice'
import { sessionEnded } from './sessionEnded'
import { usageLogReducer } from './usageLogSlice'

/**
 * The keys are the property names of the store's state, and they are independent of the `name`
 * that a slice uses for its action types: the slice named `usageLog` is found under
 * `usageLogState`. Code such as `logListOpened` and `newUsageRecord` reads the state by these
 * keys, so renaming one means changing its readers too. Every reducer in the map sees every
 * action, which lets several slices respond to the same one.
 */
const slices = combineReducers({
  userSlice: userReducer,
  tabBarNavigatorSlice: tabBarNavigatorReducer,
  evaluateSlice: evaluateReducer,
  usageLogState: usageLogReducer,
  counterSlice: counterReducer,
  customerState: customerReducer,
  furtherMiningInformationSlice: furtherMiningInformationReducer,
  furtherMiningInformationKHTNSlice: furtherMiningInformationKHTNReducer,
  customerSliceV2: customerV2Reducer,
  contactListState: contactListReducer,
  onboardListSlice: onboardListReducer,
  customerlimitSlice: customerlimitReducer,
  microlendingSlice: microlendingReducer,
  tenderDataSlice: tenderDataReducer,
  RegionSlice: regionReducer,
  onboardSupportState: onboardSupportReducer,
  warningSliceV2: warningV2Reducer,
  warningState: warningReducer,
  campaignSlice: campaignReducer,
  potentialCustomerState: potentialCustomerReducer,
  saleOpportunitySliceV2: saleOpportunityFilterReducer,
  createSalesOpportunitiSlice: createSalesOpportunitiSlice.reducer,
  updateSalesOpportunitiesSlice: updateSalesOpportunitiesSlice.reducer,
  detailSalesOpportunitiesSlice: detailSalesOpportunitiesReducer,
  calendarState: calendarReducer,
  createCalendarState: createCalendarReducer,
  todoEventState: todoEventReducer,
  dashboardState: dashboardReducer,
  coachingState: coachingReducer,
  incomeDashboardSlice: incomeDashboardReducer,
  revenueDashboardSlice: revenueDashboardReducer,
  notificationState: notificationReducer,
  notifyBirthdaySate: notifyBirthdayReducer,
  notifyBirthdayState: notifyBirthdayReducer,
  salekitState: salekitReducer,
  tariffState: tariffReducer,
  interestState: interestReducer,
  overlayState: overlayReducer,
  interbankState: interbankReducer,
  zoriLendingFormState: zoriLendingFormReducer,
  upgradeCardSlice: upgradeCardReducer,
  kycSlice: kycReducer,
  saleOpportunityState: saleOpportunitySlice.reducer,
  saleOnboardingState: saleOnboardingSlice.reducer,
  sellTargetState: sellTargetReducer,
  saleOpportunityDetailState: saleOpportunityDetailSlice.reducer,
  saleOpportunityAddState: saleOpportunityAddSlice.reducer,
  saleOnboardingDetailState: saleOnboardingDetailReducer,
  saleFlowState: saleFlowReducer,
  saleValidateProfileState: saleValidateProfileReducer,
  saleUploadFileState: saleUploadFileReducer,
  selectRoleState: selectRoleReducer,
  addRoleState: addRoleReducer,
})

/**
 * Derived from `slices`, not from `rootreducer`, whose own signature needs this type and would
 * otherwise refer to itself. `RootState` is in turn taken from the result of `rootreducer`, so a
 * new entry in the map reaches the typed hooks without further declarations.
 */
type State = ReturnType<typeof slices>

/**
 * Combines all slices. When a session ends, resets everything except a push message that is to be opened
 * after the next login.
 */
export function rootreducer(state: State | undefined, action: UnknownAction): State {
  // The state is undefined when the store is created; the slices then supply their initial values.
  // Testing this first also guarantees that there is an old notification state to read below. For
  // ordinary actions, `combineReducers` returns the same state object if no slice has changed, so
  // nothing may be copied on this path without need.
  if (!state || !sessionEnded.match(action)) return slices(state, action)
  // An undefined state makes each slice fall back to its initial value. The action passed along is
  // still `sessionEnded`, because `userReducer` takes `isSessionExpired` from its payload: with
  // `isExpired: true`, the user is gone but the message about the expired session is shown. Any
  // other action here would lose that flag.
  const initialState = slices(undefined, action)
  // Taken from the old state, which the call above has not modified; `initialState` no longer
  // contains the message.
  const { remoteMessage } = state.notificationState
  // The order of the spreads matters, since later properties win: the old `remoteMessage` replaces
  // the initial one, while the other notification fields keep their initial values. Anything else
  // that has to outlive a session must be carried over here explicitly.
  return { ...initialState, notificationState: { ...initialState.notificationState, remoteMessage } }
}
