/*
 * Posts the tender filter to the customer service and turns the answer into typed rows. The
 * criteria travel in the request body, while page and size travel separately as params, so a
 * caller can ask for another page with an unchanged filter. The answer passes through asPage,
 * which gets the row reader, before the caller sees it.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asPage, asRecord, asText, asTextOrNumber, maybeNumber } from '#/api/readers'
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

/** A published tender and the customer or lead that takes part in it. */
const asTender = asRecord({
  customerCode: asText,
  leadCode: asText,
  customerName: asText,
  taxCode: asText,
  segment: asText,
  businessRegistrationNumber: asText,
  /** Number of the invitation to bid. */
  soTBMT: asText,
  tenGoiThau: asText,
  benMoiThau: asText,
  thoiDiemDangTai: asTextOrNumber,
  giaTrungThau: maybeNumber,
  branch: asText,
  rm: asText,
})
/**
 * Derived from the reader, so a field added or retyped there changes this type too.
 */
export type TenderDataRow = ReturnType<typeof asTender>

export const tenderListApi = {
  getListTenderData: (body: TenderListRequest, params: { page: number; size: number }) =>
    apiClient
      .post(ApiEndpoints.MS_CUSTOMER_ORG.LIST_TENDERDATA, body, { params, timeout: 20_000 })
      .then(asPage(asTender)),
}
