import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { DateBound } from '#/store/createListFilterSlice'

const { MS_CATEGORY, MS_CUSTOMER_ORG } = ApiEndpoints

export type CustomerLimitSearchBody = {
  rsId: string
  scope: 'VIEW'
  customerCode: string
  customerName: string
  taxCode: string
  /** The number of the business registration. */
  dkkd: string
  loaiLimit: string
  thoiGianHetHanHanMucTu: DateBound
  thoiGianHetHanHanMucDen: DateBound
  thoiGianHetHieuLucActiveTBTu: DateBound
  thoiGianHetHieuLucActiveTBDen: DateBound
  cacLoaiHanMuc: string[]
  tyLeKhaiThacHanMuc: string
  rmCodes: string[]
  branchCodes: string[]
}

type Amount = number | null

/** The limits of one customer, in millions of đồng; ratios are percentages. Any member may be missing. */
export type CustomerLimitItemDTO = {
  customerCode?: string | null
  customerName?: string | null
  leadCode?: string | null
  businessRegistrationNumber?: string | null
  segment?: string | null
  loaiLimit?: string | null
  thoiGianHetHieuLucHM?: string | number | null
  thoiGianHetHieuLucActiveTB?: string | number | null
  rm?: string | null
  branchName?: string | null
  trangThaiHM?: string | null

  // All limits together: value, obligation, what is left, share in use.
  lmBalTongRoll?: Amount
  tongDuNghiaVu?: Amount
  tongHmConlai?: Amount
  lmBalTongRollTyleKt?: Amount

  // Credit
  lmBalDuNoRoll?: Amount
  loanBalRoll?: Amount
  hmTindungConlai?: Amount
  lmBalDuNoRollTyleKt?: Amount

  // Guarantees
  lmBalBaoLanhRoll?: Amount
  blBalRoll?: Amount
  hmBaolanhConlai?: Amount
  lmBalBaoLanhRollTyleKt?: Amount

  // Letters of credit
  lmBalLcRoll?: Amount
  lcBalRoll?: Amount
  hmLcConlai?: Amount
  lmBalLcRollTyleKt?: Amount
}

/** A unit of the bank. One without `parentCode` is a region; the others belong under the unit of that code. */
export type BranchTreeNode = {
  id?: number
  code: string
  name: string
  parentCode?: string | null
  /** 1 unless the user manages the unit. */
  type?: number | null
}

export const CustomerlimitApi = {
  getListLimitData: (body: CustomerLimitSearchBody, params: { page: number; size: number }) =>
    apiClient.post<{ content?: CustomerLimitItemDTO[] | null; totalPages: number }>(
      MS_CUSTOMER_ORG.LIST_LIMIT,
      body,
      { params, timeout: 20_000 },
    ),

  /** All units that the user may see, in one flat list. */
  getListRegion: (query: { rsId: string; scope: 'VIEW' }) =>
    apiClient.get<BranchTreeNode[]>(MS_CATEGORY.ALL_REGION, query),
}
