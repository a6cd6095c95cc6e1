import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { DateBound } from '#/store/createListFilterSlice'

export type TenderListRequest = {
  customerCode: string
  customerName: string
  taxCode: string
  tenBenMoiThau: string
  thoiGianDangTaiTu: DateBound
  thoiGianDangTaiDen: DateBound
  thoiGianNhanDuLieuTu: DateBound
  thoiGianNhanDuLieuDen: DateBound
  rsId: string
  rmCode: string[]
  branchCode: string[]
}

/** A published tender and the customer or lead that it concerns; any member may be missing. */
export type TenderDataRow = {
  customerCode?: string | null
  leadCode?: string | null
  customerName?: string | null
  taxCode?: string | null
  segment?: string | null
  businessRegistrationNumber?: string | null
  /** The number of the notice. */
  soTBMT?: string | null
  tenGoiThau?: string | null
  benMoiThau?: string | null
  thoiDiemDangTai?: string | null
  giaTrungThau?: number | null
  branch?: string | null
  rm?: string | null
}

export const tenderListApi = {
  getListTenderData: (body: TenderListRequest, params: { page: number; size: number }) =>
    apiClient.post<{ content?: TenderDataRow[] | null; totalPages: number }>(
      ApiEndpoints.MS_CUSTOMER_ORG.LIST_TENDERDATA,
      body,
      { params, timeout: 20_000 },
    ),
}
