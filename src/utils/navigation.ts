import {
  createNavigationContainerRef,
  type NavigationProp,
  type NavigatorScreenParams,
  useNavigation,
} from '@react-navigation/native'

/** Codes of the province, district and ward that the user selected. `addressFull` contains their names. */
export type PickedAddress = {
  provincePicked?: string
  districtPicked?: string
  wardPicked?: string
  addressFull: string
}

/** A selected industry and its parent industry, if it has one. */
export type PickedCareer = {
  parentBusiness?: string
  business: string
  parentBusinessName?: string
  businessName: string
}

/** Screens of the root stack with their parameters. */
export type RootRoutes = {
  Login: undefined
  AppTab: NavigatorScreenParams<TabRoutes> | undefined
  CustomerDetail:
    | {
        customerCode?: string
        branchCode?: string
        taxCode?: string
        segment?: string
        identifiedNumber?: string
        tab?: string
      }
    | undefined
  ServiceProductDetail: { contractNumber: string; groupCode: string }
  EditFurtherMiningInformationTab: { businessRegistrationNumber: string }
  EditFurtherMiningInformationTabKHTN: { businessRegistrationNumber: string }
  EditNote:
    | {
        content?: string
        customerCode?: string
        leadCode?: string
        rsId?: string
        id?: string
        type?: string
      }
    | undefined
  IndexContactInfo: { taxCode: string }
  EditIndexContactInfo: { taxCode: string }
  DeailCustomer:
    | { taxCode?: string; id?: string; customerCode?: string; customerType?: number | string }
    | undefined
  PotentialCustomerCreate: undefined
  PotentialCustomerDetail:
    | { action?: string; leadCode?: string; businessRegistrationNumber?: string }
    | undefined
  ExtendSLA:
    | {
        action?: string
        leadCode?: string | number
        businessRegistrationNumber?: string
        fullName?: string
        retryExtendTime?: string
        id?: string | number
        Evaluate?: boolean
      }
    | undefined
  CategoryDailog: undefined
  DiaLogSLA: { tile?: string; tileAccount?: boolean } | undefined
  CreateSalesOpportunities: undefined
  CreateSalesOpportuniti: undefined
  /**
   * Dialog with a message. `textButom` and `textButomV2` are translation keys of its two buttons. The second
   * button is only shown if `creat` is true.
   */
  DiaLogCreact: { tile: string; textButom: string; creat?: boolean; textButomV2?: string }
  DiaLogUpdate: { tile: string; textButom: string; creat?: boolean; textButomV2?: string }
  UpdateSalesOpportunities: { code: string }
  DetailSalesOpportunities: { code: string }
  CreateCalendar:
    | {
        customerCode?: string
        customerName?: string
        leadCode?: string
        leadName?: string
        Coaching?: string
        /** The people who are already selected when the form opens. */
        listEventAssigns?: { code: string; fullName: string; hrsCode: string }[]
      }
    | undefined
  CheckJob: { notification?: string; edit?: string } | undefined
  UpdateCalendar: { notification?: string; edit?: string } | undefined
  PopupCalendar: { notification?: string } | undefined
  CreateTodoEvent: undefined
  UpdateTodo: undefined
  SaleManagerTab: { user?: string; startDate?: string; tabIndex?: number; idNoti?: string } | undefined
  Region: undefined
  CustomerlimitList: undefined
  OnboardSupportDetail:
    | { id?: number | string; isApprove?: boolean; mstInfo?: string; step?: string }
    | undefined
  CampaignDetails:
    | {
        id?: number | string | null
        tab?: string
        /** A new value reloads the campaign's customers, even if the other parameters stay the same. */
        visit?: string
      }
    | undefined
  DiaLogCamPaign: {
    labelExploit: string
    valueExploit: string
    campaignId?: number | string | null
    id?: number | string | null
    note?: string | null
  }
  ListCustomerV3: { branchCode: number | string; id?: number | string | null }
  ZoriLendingForm: {
    code: string
    statusQuestion: string
    filterStatus: string
    source: string
    customerCode: string
    registrationNumber: string
    saleOppId?: string
    /** True if the user is the manager of the opportunity's branch. */
    CBQL?: boolean
    zoriCode?: string
    customerType?: string
    branchCode?: string
    customerName?: string
    address?: string
    segment?: string
    leadCode?: string
  }
  DiaLogZori: { header: string; button?: string }
  FilePreviewSaleOpportunityQuestion: undefined
  SearchAccount: undefined
  UpgradeCard:
    | { textSearch?: string; typeSearch?: string; code?: string; taxCode?: string; customerCode?: string }
    | undefined
  DetailIdentificationVisa: { code?: string; taxCode?: string; customerCode?: string } | undefined
  Overlay: undefined
  Tariff: undefined
  Interest: undefined
  SaleTab: undefined
  InsuranceSalesHub: undefined
  InsuranceSalesHubV2: undefined
  TargetDetail: {
    customerCode: string
    customerName?: string
    opportunityCode: string
    targetCode: string
    id: string | number
    targetStatus: string
    division: string
  }
  SaleOpportunityDetail: {
    id: string | number
    opportunityCode: string
    customerCode: string
    fullname?: string
    status: string
    division: string
  }
  SaleOpportunityAdd: undefined
  SaleOnboardingDetail: {
    id: string | number
    saleCode: string
    saleStatus: string
    customerCode: string
    customerName?: string
    targetCode: string
    opportunityCode: string
    division: string
  }
  SaleFlow:
    | {
        /** Tax code of the customer. If omitted, the screen shows the data that is already in the store. */
        taxCode?: string
        RegisterAddress?: PickedAddress
        CurrentAddress?: PickedAddress
        Career?: PickedCareer
      }
    | undefined
  ModalPickIndustry: undefined
  ModalPickAddress: {
    /** The field that receives the selected address. */
    typeComp: 'areaAddress' | 'RegisterAddress' | 'CurrentAddress'
    addressTypeNum?: number
  }
  /** In the browser, route parameters such as `role` can be strings, because they are read from the URL. */
  AddRole: { role?: number | string } | undefined
  CameraDetectPaper: { role: number | string }
  CreateSign: { title: string; type: number | string }
}

/** The main tabs with their parameters. */
export type TabRoutes = {
  Dashboard: NavigatorScreenParams<Record<string, undefined>> | undefined
  Phone_book: undefined
  Customer: undefined
  SaleManager: { user?: string; startDate?: string; tabIndex?: number; idNoti?: string } | undefined
  saleCampaign: undefined
  PotentialCustomer: undefined
  Saleskit: undefined
  Sale: undefined
  Warning: undefined
  Kyc: undefined
  Coaching: undefined
  UserInfo: undefined
}

/** Names and parameters of all screens and main tabs. The tabs inside the dashboard are not included. */
export type AllRoutes = RootRoutes & TabRoutes

/** Use this to navigate outside of React components, for example when the user taps a notification. */
export const navigationContainerRef = createNavigationContainerRef<AllRoutes>()

export const useAppNavigation = () => useNavigation<NavigationProp<AllRoutes>>()
