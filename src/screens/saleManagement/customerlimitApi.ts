import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import { asList, asPage, asRecord, asText, asTextOrNumber, maybeNumber, maybeText } from '#/api/readers'
import type { DateBound } from '#/store/createListFilterSlice'

const { MS_CATEGORY, MS_CUSTOMER_ORG } = ApiEndpoints

export type CustomerLimitSearchBody = {
  rsId: string
  scope: 'VIEW'
  customerCode: string
  customerName: string
  taxCode: string
  /** Business registration number. */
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

/** A customer's credit limits. Amounts are in millions of đồng, ratios in percent. */
const asCustomerLimit = asRecord({
  customerCode: asText,
  customerName: asText,
  leadCode: asText,
  businessRegistrationNumber: asText,
  segment: asText,
  loaiLimit: asText,
  thoiGianHetHieuLucHM: asTextOrNumber,
  thoiGianHetHieuLucActiveTB: asTextOrNumber,
  rm: asText,
  branchName: asText,
  trangThaiHM: asText,

  // The next four fields: total credit limit, amount used, amount left, percentage used.
  lmBalTongRoll: maybeNumber,
  tongDuNghiaVu: maybeNumber,
  tongHmConlai: maybeNumber,
  lmBalTongRollTyleKt: maybeNumber,

  // The next four fields: credit limit for loans, amount used, amount left, percentage used.
  lmBalDuNoRoll: maybeNumber,
  loanBalRoll: maybeNumber,
  hmTindungConlai: maybeNumber,
  lmBalDuNoRollTyleKt: maybeNumber,

  // The next four fields: credit limit for guarantees, amount used, amount left, percentage used.
  lmBalBaoLanhRoll: maybeNumber,
  blBalRoll: maybeNumber,
  hmBaolanhConlai: maybeNumber,
  lmBalBaoLanhRollTyleKt: maybeNumber,

  /** Credit limit for letters of credit. */
  lmBalLcRoll: maybeNumber,
  /** Amount used for letters of credit. */
  lcBalRoll: maybeNumber,
  /** Amount left for letters of credit. */
  hmLcConlai: maybeNumber,
  /** How much of the credit limit for letters of credit is used, in percent. */
  lmBalLcRollTyleKt: maybeNumber,
})
export type CustomerLimitItemDTO = ReturnType<typeof asCustomerLimit>

/** A region, branch or office of the bank. `parentCode` is the code of the unit above it. */
const asUnit = asRecord({
  code: asText,
  name: asText,
  parentCode: maybeText,
  /** 1 if the user doesn't manage the unit. */
  type: maybeNumber,
})
export type BranchTreeNode = ReturnType<typeof asUnit>

export const CustomerlimitApi = {
  getListLimitData: (body: CustomerLimitSearchBody, params: { page: number; size: number }) =>
    apiClient
      .post(MS_CUSTOMER_ORG.LIST_LIMIT, body, { params, timeout: 20_000 })
      .then(asPage(asCustomerLimit)),

  /** Loads the regions, branches and offices as one flat list. */
  getListRegion: (query: Permission) => apiClient.get(MS_CATEGORY.ALL_REGION, query).then(asList(asUnit)),
}
