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

/** What the sale management can show, by the numbers that `tabIndex` uses. */
export type SalePane = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8

export type SaleTile = {
  pane: SalePane
  /** The entry of the user's function menu that shows the tile. Without one only an address opens the pane. */
  menuName?: string
  label: string
  image: ImageSourcePropType
  /** What opening it is logged as, under its label. */
  usageCode: string
  permission: string
  /** Empties the criteria of its last visit. */
  resets: UnknownAction[]
}

/** In the order of the board. */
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
