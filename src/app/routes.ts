import type { RootRoutes } from '#/utils/navigation'
import { type LazyScreen, lazyScreen } from './lazyScreen'

type FeatureRoute = { screen: LazyScreen; animation?: 'none' }

/** All screens that open in front of the tabs, by route name. */
export const routes: Record<Exclude<keyof RootRoutes, 'Login' | 'AppTab'>, FeatureRoute> = {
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
  CreateSalesOpportunities: {
    screen: lazyScreen(
      async () => (await import('#/screens/opportunities/CreateSalesOpportunities')).CreateSalesOpportunities,
    ),
  },
  CreateSalesOpportuniti: {
    screen: lazyScreen(
      async () => (await import('#/screens/opportunities/CreateSalesOpportuniti')).CreateSalesOpportuniti,
    ),
  },
  DiaLogCreact: {
    screen: lazyScreen(async () => (await import('#/screens/opportunities/FormDialog')).DiaLogCreact),
  },
  DiaLogUpdate: {
    screen: lazyScreen(async () => (await import('#/screens/opportunities/FormDialog')).DiaLogUpdate),
  },
  UpdateSalesOpportunities: {
    screen: lazyScreen(
      async () => (await import('#/screens/opportunities/UpdateSalesOpportunities')).UpdateSalesOpportunities,
    ),
  },
  DetailSalesOpportunities: {
    screen: lazyScreen(
      async () => (await import('#/screens/opportunities/DetailSalesOpportunities')).DetailSalesOpportunities,
    ),
  },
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
  PopupCalendar: {
    screen: lazyScreen(async () => (await import('#/screens/calendar/PopupCalendar')).PopupCalendar),
  },
  CreateTodoEvent: {
    screen: lazyScreen(async () => (await import('#/screens/calendar/forms/TodoForm')).TodoListEvent),
  },
  UpdateTodo: {
    screen: lazyScreen(async () => (await import('#/screens/calendar/forms/TodoForm')).TodoUpdate),
  },
  SaleManagerTab: { screen: lazyScreen(async () => (await import('./SaleManagement')).SaleManagement) },
  Region: { screen: lazyScreen(async () => (await import('#/screens/saleManagement/Region')).Region) },
  CustomerlimitList: {
    screen: lazyScreen(
      async () => (await import('#/screens/saleManagement/CustomerlimitList')).CustomerlimitList,
    ),
  },
  OnboardSupportDetail: {
    screen: lazyScreen(
      async () => (await import('#/screens/onboardSupport/OnboardSupportDetail')).OnboardSupportDetail,
    ),
    animation: 'none',
  },
  CampaignDetails: {
    screen: lazyScreen(async () => (await import('#/screens/campaigns/CampaignDetails')).CampaignDetails),
  },
  DiaLogCamPaign: {
    screen: lazyScreen(async () => (await import('#/screens/campaigns/DiaLogCamPaign')).DiaLogCamPaign),
  },
  ListCustomerV3: {
    screen: lazyScreen(async () => (await import('#/screens/campaigns/ListCustomerV3')).ListCustomerV3),
  },
  ZoriLendingForm: {
    screen: lazyScreen(async () => (await import('#/screens/questionnaire/LendingFormZORI')).LendingFormZORI),
  },
  DiaLogZori: {
    screen: lazyScreen(async () => (await import('#/screens/questionnaire/DiaLogZori')).DiaLogZori),
  },
  FilePreviewSaleOpportunityQuestion: {
    screen: lazyScreen(
      async () =>
        (await import('#/screens/questionnaire/FilePreviewSaleOpportunityQuestion'))
          .FilePreviewSaleOpportunityQuestion,
    ),
  },
  SearchAccount: {
    screen: lazyScreen(
      async () => (await import('#/screens/cardIdentification/SearchAccount')).SearchAccount,
    ),
  },
  UpgradeCard: {
    screen: lazyScreen(async () => (await import('#/screens/cardIdentification/UpgradeCard')).UpgradeCard),
  },
  DetailIdentificationVisa: {
    screen: lazyScreen(
      async () =>
        (await import('#/screens/cardIdentification/DetailIdentificationVisa')).DetailIdentificationVisa,
    ),
  },
  Overlay: {
    screen: lazyScreen(async () => (await import('#/screens/overlay/Overlay')).Overlay),
    animation: 'none',
  },
  Tariff: {
    screen: lazyScreen(async () => (await import('#/screens/tariff/Tariff')).Tariff),
    animation: 'none',
  },
  Interest: {
    screen: lazyScreen(async () => (await import('#/screens/interest/InterestRate')).InterestRate),
    animation: 'none',
  },
  SaleTab: { screen: lazyScreen(async () => (await import('#/screens/insurance/SaleTab')).SaleTab) },
  InsuranceSalesHub: {
    screen: lazyScreen(async () => (await import('#/screens/insurance/InsuranceSalesHub')).InsuranceSalesHub),
  },
  InsuranceSalesHubV2: {
    screen: lazyScreen(
      async () => (await import('#/screens/insurance/InsuranceSalesHubV2')).InsuranceSalesHubV2,
    ),
  },
  TargetDetail: {
    screen: lazyScreen(async () => (await import('#/screens/saleOnboarding/TargetDetail')).TargetDetail),
    animation: 'none',
  },
  SaleOpportunityDetail: {
    screen: lazyScreen(
      async () => (await import('#/screens/saleOnboarding/SaleOpportunityDetail')).SaleOpportunityDetail,
    ),
  },
  SaleOpportunityAdd: {
    screen: lazyScreen(
      async () => (await import('#/screens/saleOnboarding/SaleOpportunityAdd')).SaleOpportunityAdd,
    ),
  },
  SaleOnboardingDetail: {
    screen: lazyScreen(
      async () => (await import('#/screens/saleOnboarding/SaleOnboardingDetail')).SaleOnboardingDetail,
    ),
  },
  SaleFlow: { screen: lazyScreen(async () => (await import('#/screens/accountOpening/SaleFlow')).SaleFlow) },
  ModalPickIndustry: {
    screen: lazyScreen(
      async () => (await import('#/screens/accountOpening/ModalPickIndustry')).ModalPickIndustry,
    ),
  },
  ModalPickAddress: {
    screen: lazyScreen(
      async () => (await import('#/screens/accountOpening/ModalPickAddress')).ModalPickAddress,
    ),
  },
  AddRole: {
    screen: lazyScreen(
      async () => (await import('#/screens/accountOpening/signatories/form/AddRole')).AddRole,
    ),
  },
  CameraDetectPaper: {
    screen: lazyScreen(
      async () =>
        (await import('#/screens/accountOpening/signatories/form/CameraDetectPaper')).CameraDetectPaper,
    ),
  },
  CreateSign: {
    screen: lazyScreen(
      async () => (await import('#/screens/accountOpening/signatories/confirm/CreateSign')).CreateSign,
    ),
  },
}
