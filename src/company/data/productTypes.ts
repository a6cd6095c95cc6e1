import { asList, asRecord, asText, maybeNumber, orEmpty } from '#/api/readers'

/** A group of bank products. The server sends the groups in display order. */
export const asProductGroupType = asRecord({ groupCode: asText, groupName: asText })
export type ProductGroupTypeDTO = ReturnType<typeof asProductGroupType>

/** A product contract of a customer. Dates are texts in the format "YYYY-MM-DD". */
const asContract = asRecord({
  contractNumber: asText,
  productName: asText,
  productCode: asText,
  productTypeCode: asText,
  currency: asText,
  /** Balance in the contract's currency. */
  balance: maybeNumber,
  /** Balance converted to đồng. */
  balanceQD: maybeNumber,
  openDate: asText,
  expiredDate: asText,
  /** Shown in the column "Ngày dữ liệu" (date of the data). */
  bussinessDate: asText,
})
export type ServiceContractDTO = ReturnType<typeof asContract>

/** A customer's contracts in one product group. `balance` is in đồng. */
export const asServiceProductGroup = asRecord({
  groupCode: asText,
  groupName: asText,
  balance: maybeNumber,
  data: asList(asContract),
})
export type ServiceProductGroupDTO = ReturnType<typeof asServiceProductGroup>

export const asContractDetail = orEmpty(
  asRecord({ name: asText, data: asList(asRecord({ key: asText, value: asText })) }),
)
export type ServiceContractDetailDTO = ReturnType<typeof asContractDetail>
