import type { UnknownAction } from '@reduxjs/toolkit'
import type { ImageSourcePropType } from 'react-native'
import { getResetSaleOpportunity } from '#/screens/opportunities/saleOpportunityFilterSlice'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import { getAllListOnboard } from './customerlimitSlice'
import { getAllListMicrolending } from './microlendingSlice'
import { setListRegionState } from './RegionSlice'
import { getAllListTender } from './tenderDataSlice'

const { RS_NAME } = AppConstants

/** The panes of the sale management tab. The numbers match the `tabIndex` route parameter. */
export type SalePane = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8

export type SaleTile = {
  pane: SalePane
  /** The tile is only shown if the user's menu has an entry with this name. */
  menuName?: string
  label: string
  image: ImageSourcePropType
  /** Code of the pane in the usage log. */
  usageCode: string
  permission: string
  /** Actions that clear the pane's previous search criteria. */
  resets: UnknownAction[]
}

/** Tiles in the order in which they are shown. */
export const saleTiles: SaleTile[] = [
  {
    pane: 8,
    menuName: 'Cơ hội bán',
    label: 'Cơ hội bán',
    image: AppImages.IC_OPEN_ACCOUNT,
    usageCode: 'Opportunity',
    permission: RS_NAME.SALE_OPPORTUNITY_APP,
    resets: [getResetSaleOpportunity()],
  },
  {
    pane: 1,
    menuName: 'Danh sách Microlending',
    label: 'Danh sách Microlending',
    image: AppImages.IC_OPEN_ACCOUNT,
    usageCode: 'Danh sách Microlending',
    permission: RS_NAME.MICRO_LEDING,
    resets: [getAllListMicrolending(), setListRegionState([])],
  },
  {
    // This tile is never shown, because it has no `menuName`. Its pane opens when the user closes the screen
    // of an opportunity, target or sale.
    pane: 2,
    label: 'Cơ hội, mục tiêu và sale',
    image: AppImages.IC_OPEN_ACCOUNT,
    usageCode: 'Opportunity',
    permission: RS_NAME.OPPORTUNITY,
    resets: [],
  },
  {
    pane: 3,
    menuName: 'Danh sách Onbroading',
    label: 'Danh sách Onboarding',
    image: AppImages.IC_OPEN_ACCOUNT,
    usageCode: 'OnboardingList',
    permission: RS_NAME.OPPORTUNITY_ONBOARDING,
    resets: [getAllListOnboard(), setListRegionState([])],
  },
  {
    pane: 4,
    menuName: 'Danh sách đấu thầu',
    label: 'Dữ liệu đấu thầu',
    image: AppImages.IC_OPEN_ACCOUNT,
    usageCode: 'Bidding',
    permission: RS_NAME.BIDDING_LIST,
    resets: [getAllListTender(), setListRegionState([])],
  },
  {
    pane: 5,
    menuName: 'Quản lý hạn mức khách hàng',
    label: 'Quản lý hạn mức khách hàng',
    image: AppImages.IC_OPEN_ACCOUNT,
    usageCode: 'LimitManagement',
    permission: RS_NAME.QLHM,
    resets: [getAllListOnboard(), setListRegionState([])],
  },
  {
    pane: 6,
    menuName: 'Hỗ trợ khách hàng Onboarding Qelto',
    label: 'Hỗ trợ khách hàng Onboarding QELTO',
    image: AppImages.ONBOARDING_QELTO,
    usageCode: 'OnboardingSupport',
    permission: RS_NAME.SUPPORT_ONBOARDING,
    resets: [],
  },
  {
    pane: 7,
    menuName: 'Phê duyệt hỗ trợ khách hàng onboarding QELTO',
    label: 'Phê duyệt hỗ trợ khách hàng Onboarding QELTO',
    image: AppImages.ONBOARDING_QELTO,
    usageCode: 'OnboardingApproval',
    permission: RS_NAME.SUPPORT_ONBOARDING,
    resets: [],
  },
]
