/*
 * Describes how to reach the screens of the app, as lists of places with the steps that lead
 * there. Nothing happens when the lists are built, because `at` and `typing` only return functions
 * that wait for a tablet. Routes fall into three groups: tabs, screens that open directly, and
 * screens that need selections elsewhere first. The type of `viaOtherScreens` demands an entry for
 * each route that the other two groups lack, so a new route causes a type error until it is added
 * somewhere.
 */
import type { AllRoutes } from '#/utils/navigation'
import { RICH } from '../sandbox/companies'
import { opportunities } from '../sandbox/opportunities'
import type { Name, Tablet } from './tablet'

/** One step on the way to a screen: the name of a view to tap, or a function to call. */
type Step = Name | ((tablet: Tablet) => Promise<void>)
/** Routes to test. `Login` and `AppTab` are left out, because every test opens them anyway. */
type Route = Exclude<keyof AllRoutes, 'Login' | 'AppTab'>
/**
 * The steps build on each other and must run in order. Several places can have the same `route`,
 * for example with different parameters.
 */
export type Place = { route: string; steps: Step[] }

/**
 * The type parameter ties `params` to the route, so the compiler rejects parameters that belong to
 * another screen.
 */
const at =
  <Name extends Route>(route: Name, params?: AllRoutes[Name]): Step =>
  tablet =>
    tablet.open(route, params)

/**
 * The counterpart of `at` for text input, needed where a later step depends on what a field
 * contains.
 */
const typing =
  (field: Name, text: string): Step =>
  tablet =>
    tablet.type(field, text)

/**
 * Shared by several routes. The code is `RICH`, by which `opportunity` is chosen below too, so
 * both refer to the same company.
 */
const customer = {
  customerCode: RICH,
  taxCode: '0107815926',
  identifiedNumber: '0108472615',
  branchCode: 'VN0010214',
}
const registration = { businessRegistrationNumber: customer.identifiedNumber }
/**
 * Routes add their own fields to this: `PotentialCustomerDetail` is tested once with the code
 * alone and once with the action `UPDATE`.
 */
const lead = { leadCode: '615006' }
const message = { tile: 'Lưu thành công', textButom: 'close' }

/**
 * `as const` keeps the literal names. With plain strings, the type of `viaOtherScreens` would
 * exclude every route, and missing ones would go unnoticed.
 */
const tabRoutes = [
  'Dashboard',
  'Phone_book',
  'Customer',
  'SaleManager',
  'saleCampaign',
  'PotentialCustomer',
  'Saleskit',
  'Sale',
  'Warning',
  'Kyc',
  'Coaching',
  'UserInfo',
] as const

/** Routes that the tests open directly, with the parameters for each test. */
const direct = {
  AddRole: [{ role: 1 }],
  CameraDetectPaper: [{ role: 1 }],
  CampaignDetails: [{ id: '302' }],
  CreateCalendar: [undefined],
  CreateSalesOpportunities: [undefined],
  CreateSign: [{ title: 'Chữ ký', type: 4 }],
  CreateTodoEvent: [undefined],
  CustomerDetail: [customer],
  CustomerlimitList: [undefined],
  DeailCustomer: [{ ...customer, id: '1' }],
  DiaLogCreact: [message],
  DiaLogSLA: [{ tileAccount: true }],
  DiaLogUpdate: [message],
  DiaLogZori: [{ header: 'missa_note' }],
  EditFurtherMiningInformationTab: [registration],
  EditFurtherMiningInformationTabKHTN: [registration],
  EditIndexContactInfo: [customer],
  EditNote: [customer],
  ExtendSLA: [{ ...lead, fullName: 'Công ty Cổ phần Chế biến Gỗ Bình Lâm' }, { Evaluate: true }],
  IndexContactInfo: [customer],
  InsuranceSalesHub: [undefined],
  InsuranceSalesHubV2: [undefined],
  Interest: [undefined],
  ListCustomerV3: [{ id: '302', branchCode: customer.branchCode }],
  ModalPickAddress: [{ typeComp: 'RegisterAddress' }],
  ModalPickIndustry: [undefined],
  OnboardSupportDetail: [{ id: 1001 }, { id: 1005 }, { id: 1006, isApprove: true }],
  Overlay: [undefined],
  PotentialCustomerCreate: [undefined],
  PotentialCustomerDetail: [lead, { ...lead, action: 'UPDATE' }],
  Region: [undefined],
  SaleFlow: ['10', '11', '12', '14'].map(end => ({ taxCode: `01090000${end}` })),
  SaleManagerTab: [{ tabIndex: 2 }, { tabIndex: 6 }],
  SaleOpportunityAdd: [undefined],
  SaleTab: [undefined],
  SearchAccount: [undefined],
  Tariff: [undefined],
  UpgradeCard: [{ textSearch: '18230519', typeSearch: 'code' }],
} satisfies { [Name in Route]?: AllRoutes[Name][] }

/**
 * Beginnings of routes that several entries below share. Each entry copies the steps into its own
 * array or uses them unchanged, as `PopupCalendar` does.
 */
const series = [at('Dashboard'), 'Họp đầu ngày']
const opportunityList = [at('SaleManager'), 'Cơ hội bán']
/**
 * Selects by properties, so no opportunity code is fixed here. The sandbox has to contain a match,
 * because the code is typed into a search field below.
 */
const opportunity = opportunities.find(
  ({ company, questionnaire }) => company.code === RICH && questionnaire === 'INCOMPLETE',
)
/**
 * The search narrows the list first, so that the pattern for the action button applies to the
 * chosen opportunity. `ZoriLendingForm` is reached after these steps, and the file preview needs
 * two more.
 */
const questionnaire = [
  ...opportunityList,
  typing('Mã cơ hội', `${opportunity?.code}`),
  'Tìm kiếm',
  /^Thao tác/,
  'Bảng hỏi',
]
/**
 * Can be shared between entries, because each run of the step opens the screen again.
 */
const onboarding = at('SaleManagerTab', { tabIndex: 2 })

/** Routes that need a selection on another screen first, with the steps to open them. */
const viaOtherScreens: Record<Exclude<Route, (typeof tabRoutes)[number] | keyof typeof direct>, Step[]> = {
  CategoryDailog: [at('PotentialCustomer'), /^Chọn \d+$/, 'Thêm KHTN vào danh mục'],
  CheckJob: [...series, at('CheckJob')],
  CreateSalesOpportuniti: [
    at('CreateSalesOpportunities'),
    'Chọn khối',
    /SME/,
    typing('Số ĐKKD', customer.identifiedNumber),
    'Kiểm tra thông tin',
  ],
  DetailIdentificationVisa: [at('SearchAccount'), /^HS\d+$/],
  DetailSalesOpportunities: [...opportunityList, /^CH\d+$/],
  DiaLogCamPaign: [
    at('CampaignDetails', { id: '301', tab: '2' }),
    /^Kết quả tiếp cận Công ty/,
    'Đang cân nhắc',
  ],
  FilePreviewSaleOpportunityQuestion: [...questionnaire, 'Kết luận', 'Xem file 1'],
  PopupCalendar: series,
  SaleOnboardingDetail: [onboarding, 'Sale', /^\d{8}$/],
  SaleOpportunityDetail: [onboarding, /^CHB\d+$/],
  ServiceProductDetail: [at('CustomerDetail', customer), 'Sản phẩm dịch vụ', /^VLD\d+$/],
  TargetDetail: [onboarding, 'Mục tiêu bán', /^MTB\d+$/],
  UpdateCalendar: [...series, 'Tất cả lịch'],
  UpdateSalesOpportunities: [...opportunityList, /^Thao tác/, 'Chỉnh sửa'],
  UpdateTodo: [at('Dashboard'), 'Việc cần làm', /^Thao tác Chuẩn bị/, 'Cập nhật'],
  ZoriLendingForm: questionnaire,
}

/** The main tabs, and some lists that open inside them. */
export const tabs: Place[] = [
  ...tabRoutes.map(route => ({ route, steps: [at(route)] })),
  ...['Cơ hội bán', 'Danh sách Onboarding', 'Dữ liệu đấu thầu'].map(tile => ({
    route: 'SaleManager',
    steps: [at('SaleManager'), tile],
  })),
  { route: 'saleCampaign', steps: [at('saleCampaign'), 'Quản lý chiến dịch'] },
]

/**
 * Creates one place for each set of parameters: the three sets of `OnboardSupportDetail` become
 * three places with the same route. An entry of `[undefined]` still gives one place, which opens
 * without parameters, whereas an empty array would give none.
 */
export const directRoutes: Place[] = (Object.keys(direct) as (keyof typeof direct)[]).flatMap(route =>
  direct[route].map(params => ({ route, steps: [at(route, params)] })),
)

/**
 * Creates one place for each route. Here the route is only a label, so the steps themselves must
 * lead to that screen.
 */
export const reachedRoutes: Place[] = Object.entries(viaOtherScreens).map(([route, steps]) => ({
  route,
  steps,
}))
