import {
  createNavigationContainerRef,
  type NavigationProp,
  type NavigatorScreenParams,
  useNavigation,
} from '@react-navigation/native'

/** The codes of an area and its names in one text; since the districts are gone, it may have none. */
export type PickedAddress = {
  provincePicked?: string
  districtPicked?: string
  wardPicked?: string
  addressFull: string
}

/** An industry and the group that it belongs to, if any. */
export type PickedCareer = {
  parentBusiness?: string
  business: string
  parentBusinessName?: string
  businessName: string
}

/** The screens of the root stack and what each is opened with. */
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
  /** A message with the keys of its buttons; without `creat` it has the first alone. */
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
        /** The RMs who are to carry it out. */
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
        /** A new value reloads the screen, even if the other parameters stay the same. */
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
    /** Opened by the manager of its branch. */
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
        /** Whose account is to be opened; without it that of the opening file in the store. */
        taxCode?: string
        RegisterAddress?: PickedAddress
        CurrentAddress?: PickedAddress
        Career?: PickedCareer
      }
    | undefined
  ModalPickIndustry: undefined
  ModalPickAddress: {
    /** The lead in the form, or the parameter of `SaleFlow` that gets the address. */
    typeComp: 'areaAddress' | 'RegisterAddress' | 'CurrentAddress'
    addressTypeNum?: number
  }
  /** An address carries the role codes, and what a signature is stored under, as texts. */
  AddRole: { role?: number | string } | undefined
  CameraDetectPaper: { role: number | string }
  CreateSign: { title: string; type: number | string }
}

/** The tabs of the shell. */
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

/** Every name that a screen may navigate to; a tab is reached through the shell by its own name. */
export type AllRoutes = RootRoutes & TabRoutes

/** Navigation from outside a screen. */
export const navigationContainerRef = createNavigationContainerRef<AllRoutes>()

export const useAppNavigation = () => useNavigation<NavigationProp<AllRoutes>>()
