import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import { asList, asPage, asRecord, asSent, asText, maybeNumber, maybeText } from '#/api/readers'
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

/** The limits of one customer, in millions of đồng; ratios are percentages. */
const asCustomerLimit = asRecord({
  customerCode: asText,
  customerName: asText,
  leadCode: asText,
  businessRegistrationNumber: asText,
  segment: asText,
  loaiLimit: asText,
  thoiGianHetHieuLucHM: asSent,
  thoiGianHetHieuLucActiveTB: asSent,
  rm: asText,
  branchName: asText,
  trangThaiHM: asText,

  // All limits together: value, obligation, what is left, share in use.
  lmBalTongRoll: maybeNumber,
  tongDuNghiaVu: maybeNumber,
  tongHmConlai: maybeNumber,
  lmBalTongRollTyleKt: maybeNumber,

  // Credit
  lmBalDuNoRoll: maybeNumber,
  loanBalRoll: maybeNumber,
  hmTindungConlai: maybeNumber,
  lmBalDuNoRollTyleKt: maybeNumber,

  // Guarantees
  lmBalBaoLanhRoll: maybeNumber,
  blBalRoll: maybeNumber,
  hmBaolanhConlai: maybeNumber,
  lmBalBaoLanhRollTyleKt: maybeNumber,

  // Letters of credit
  lmBalLcRoll: maybeNumber,
  lcBalRoll: maybeNumber,
  hmLcConlai: maybeNumber,
  lmBalLcRollTyleKt: maybeNumber,
})
export type CustomerLimitItemDTO = ReturnType<typeof asCustomerLimit>

/** A unit of the bank. One without `parentCode` is a region; the others belong under the unit of that code. */
const asUnit = asRecord({
  code: asText,
  name: asText,
  parentCode: maybeText,
  /** 1 unless the user manages the unit. */
  type: maybeNumber,
})
export type BranchTreeNode = ReturnType<typeof asUnit>

export const CustomerlimitApi = {
  getListLimitData: (body: CustomerLimitSearchBody, params: { page: number; size: number }) =>
    apiClient
      .post(MS_CUSTOMER_ORG.LIST_LIMIT, body, { params, timeout: 20_000 })
      .then(asPage(asCustomerLimit)),

  /** All units that the user may see, in one flat list. */
  getListRegion: (query: Permission) => apiClient.get(MS_CATEGORY.ALL_REGION, query).then(asList(asUnit)),
}
