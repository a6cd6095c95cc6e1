import type { ComponentType } from 'react'
import type { RootRoutes } from '#/utils/navigation'
import { lazyScreen } from './lazyScreen'
import { NotBuiltYet } from './NotBuiltYet'

type FeatureRoute = { screen: ComponentType; animation?: 'none' }

/** Every screen that opens over the tabs, by its route's name. */
export const routes: Record<Exclude<keyof RootRoutes, 'Login' | 'AppTab' | 'Dialog'>, FeatureRoute> = {
  CustomerDetail: {
    screen: lazyScreen(async () => (await import('#/screens/customer360/CustomerDetail')).CustomerDetail),
  },
  ServiceProductDetail: {
    screen: lazyScreen(
      async () => (await import('#/screens/customer360/ServiceProductDetail')).ServiceProductDetail,
    ),
    animation: 'none',
  },
  EditFurtherMiningInformationTab: {
    screen: lazyScreen(
      async () =>
        (await import('#/screens/customer360/EditFurtherMiningInformationTab'))
          .EditFurtherMiningInformationTab,
    ),
  },
  EditFurtherMiningInformationTabKHTN: {
    screen: lazyScreen(
      async () =>
        (await import('#/screens/customer360/EditFurtherMiningInformationTab'))
          .EditFurtherMiningInformationTabKHTN,
    ),
  },
  EditNote: { screen: lazyScreen(async () => (await import('#/screens/customer360/EditNote')).EditNote) },
  IndexContactInfo: {
    screen: lazyScreen(
      async () => (await import('#/screens/customer360/ContactRowsDialog')).IndexContactInfo,
    ),
  },
  EditIndexContactInfo: {
    screen: lazyScreen(
      async () => (await import('#/screens/customer360/ContactRowsDialog')).EditIndexContactInfo,
    ),
  },
  DeailCustomer: {
    screen: lazyScreen(async () => (await import('#/screens/phoneBook/DeailCustomer')).DeailCustomer),
  },
  PotentialCustomerCreate: {
    screen: lazyScreen(
      async () => (await import('#/screens/leads/PotentialCustomerCreate')).PotentialCustomerCreate,
    ),
    animation: 'none',
  },
  PotentialCustomerDetail: {
    screen: lazyScreen(
      async () => (await import('#/screens/leads/PotentialCustomerDetail')).PotentialCustomerDetail,
    ),
    animation: 'none',
  },
  ExtendSLA: { screen: lazyScreen(async () => (await import('#/screens/leads/ExtendSLA')).ExtendSLA) },
  CategoryDailog: {
    screen: lazyScreen(async () => (await import('#/screens/leads/CategoryDailog')).CategoryDailog),
  },
  DiaLogSLA: { screen: lazyScreen(async () => (await import('#/screens/leads/DiaLogSLA')).DiaLogSLA) },
  CreateSalesOpportunities: { screen: NotBuiltYet },
  CreateSalesOpportuniti: { screen: NotBuiltYet },
  DiaLogCreact: { screen: NotBuiltYet },
  DiaLogUpdate: { screen: NotBuiltYet },
  UpdateSalesOpportunities: { screen: NotBuiltYet },
  DetailSalesOpportunities: { screen: NotBuiltYet },
  CreateCalendar: {
    screen: lazyScreen(
      async () => (await import('#/screens/calendar/forms/CreateCalendarV2')).CreateCalendarV2,
    ),
  },
  CheckJob: { screen: lazyScreen(async () => (await import('#/screens/calendar/forms/CheckJob')).CheckJob) },
  UpdateCalendar: {
    screen: lazyScreen(
      async () => (await import('#/screens/calendar/forms/UpdateCalendarV2')).UpdateCalendarV2,
    ),
  },
  PopupCalendar: { screen: NotBuiltYet },
  CreateTodoEvent: {
    screen: lazyScreen(async () => (await import('#/screens/calendar/forms/TodoForm')).TodoListEvent),
  },
  UpdateTodo: {
    screen: lazyScreen(async () => (await import('#/screens/calendar/forms/TodoForm')).TodoUpdate),
  },
  SaleManagerTab: { screen: NotBuiltYet },
  Region: { screen: NotBuiltYet },
  CustomerlimitList: { screen: NotBuiltYet },
  OnboardSupportDetail: { screen: NotBuiltYet, animation: 'none' },
  CampaignDetails: { screen: NotBuiltYet },
  DiaLogCamPaign: { screen: NotBuiltYet },
  ListCustomerV3: { screen: NotBuiltYet },
  ZoriLendingForm: { screen: NotBuiltYet },
  DiaLogZori: { screen: NotBuiltYet },
  FilePreviewSaleOpportunityQuestion: { screen: NotBuiltYet },
  SearchAccount: { screen: NotBuiltYet },
  UpgradeCard: { screen: NotBuiltYet },
  DetailIdentificationVisa: { screen: NotBuiltYet },
  Overlay: { screen: NotBuiltYet, animation: 'none' },
  Tariff: { screen: NotBuiltYet, animation: 'none' },
  Interest: { screen: NotBuiltYet, animation: 'none' },
  SaleTab: { screen: NotBuiltYet },
  InsuranceSalesHub: { screen: NotBuiltYet },
  InsuranceSalesHubV2: { screen: NotBuiltYet },
  TargetDetail: { screen: NotBuiltYet, animation: 'none' },
  SaleOpportunityDetail: { screen: NotBuiltYet },
  SaleOpportunityAdd: { screen: NotBuiltYet },
  SaleOnboardingDetail: { screen: NotBuiltYet },
  SaleFlow: { screen: NotBuiltYet },
  ModalPickIndustry: { screen: NotBuiltYet },
  ModalPickAddress: {
    screen: lazyScreen(
      async () => (await import('#/screens/accountOpening/ModalPickAddress')).ModalPickAddress,
    ),
  },
  AddRole: { screen: NotBuiltYet },
  CameraDetectPaper: { screen: NotBuiltYet },
  CreateSign: { screen: NotBuiltYet },
}
