import type { ComponentType } from 'react'
import type { MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { translate } from '#/i18n/translate'
import type { TabRoutes } from '#/utils/navigation'
import { type LazyScreen, lazyScreen } from './lazyScreen'
import { routes } from './routes'

export type Tab = {
  route: keyof TabRoutes
  /** If set, the tab is only visible to users whose `functionMenu` contains this name. */
  menuName?: string
  title: () => string
  icon: MaterialIconName
  iconChosen: MaterialIconName
  screen: ComponentType
  /** Screen that opens when a row of the tab's list is tapped. Its code is preloaded when the tab opens. */
  opens?: LazyScreen
}

/** The app's main tabs, from top to bottom. */
export const tabs: Tab[] = [
  {
    route: 'Dashboard',
    menuName: 'Dashboard',
    title: () => 'Dashboard',
    icon: 'view-dashboard-outline',
    iconChosen: 'view-dashboard',
    screen: lazyScreen(async () => (await import('./DashboardTab')).DashboardTab),
  },
  {
    route: 'Phone_book',
    menuName: 'Danh bạ',
    title: () => translate('Phone_book'),
    icon: 'card-account-phone-outline',
    iconChosen: 'card-account-phone',
    opens: routes.DeailCustomer.screen,
    screen: lazyScreen(async () => (await import('#/screens/phoneBook/ContactList')).ContactList),
  },
  {
    route: 'Customer',
    menuName: 'Khách hàng',
    title: () => translate('customer'),
    icon: 'office-building-outline',
    iconChosen: 'office-building',
    opens: routes.CustomerDetail.screen,
    screen: lazyScreen(async () => (await import('#/screens/customers/CustomerV2')).CustomerV2),
  },
  {
    route: 'SaleManager',
    menuName: 'Quản lý bán',
    title: () => translate('sale_manager'),
    icon: 'briefcase-outline',
    iconChosen: 'briefcase',
    screen: lazyScreen(async () => (await import('./SaleManagement')).SaleManagement),
  },
  {
    route: 'saleCampaign',
    menuName: 'Chiến dịch',
    title: () => 'Chiến dịch',
    icon: 'bullhorn-outline',
    iconChosen: 'bullhorn',
    screen: lazyScreen(async () => (await import('#/screens/campaigns/SaleCampaignTab')).SaleCampaignTab),
  },
  {
    route: 'PotentialCustomer',
    menuName: 'Tiềm năng',
    title: () => translate('potential_customer_label'),
    icon: 'account-star-outline',
    iconChosen: 'account-star',
    opens: routes.PotentialCustomerDetail.screen,
    screen: lazyScreen(
      async () => (await import('#/screens/leads/PotentialCustomerList')).PotentialCustomerList,
    ),
  },
  {
    route: 'Saleskit',
    menuName: 'Tiện ích',
    title: () => 'Saleskit',
    icon: 'toolbox-outline',
    iconChosen: 'toolbox',
    screen: lazyScreen(async () => (await import('#/screens/salekit/Salekit')).Salekit),
  },
  {
    route: 'Sale',
    menuName: 'Bán hàng',
    title: () => translate('sale'),
    icon: 'cart-outline',
    iconChosen: 'cart',
    screen: lazyScreen(async () => (await import('#/screens/sale/Sale')).Sale),
  },
  {
    route: 'Warning',
    menuName: 'Cảnh báo',
    title: () => translate('warning'),
    icon: 'alert-outline',
    iconChosen: 'alert',
    screen: lazyScreen(async () => (await import('#/screens/warnings/WarningV2')).WarningV2),
  },
  {
    route: 'Kyc',
    menuName: 'KYC_TTQT',
    title: () => 'KYC TTQT',
    icon: 'file-certificate-outline',
    iconChosen: 'file-certificate',
    screen: lazyScreen(async () => (await import('#/screens/kyc/Kyc')).Kyc),
  },
  {
    route: 'Coaching',
    menuName: 'Coaching',
    title: () => translate('coaching'),
    icon: 'school-outline',
    iconChosen: 'school',
    screen: lazyScreen(async () => (await import('#/screens/coaching/Coaching')).Coaching),
  },
  {
    route: 'UserInfo',
    title: () => translate('user_info'),
    icon: 'account-circle-outline',
    iconChosen: 'account-circle',
    screen: lazyScreen(async () => (await import('#/session/UserInfo')).UserInfo),
  },
]
