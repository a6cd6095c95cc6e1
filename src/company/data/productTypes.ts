import { asList, asRecord, asText, maybeNumber, orEmpty } from '#/api/readers'

/** A group of the bank's products; the list of them gives the order of a customer's groups. */
export const asProductGroupType = asRecord({ groupCode: asText, groupName: asText })
export type ProductGroupTypeDTO = ReturnType<typeof asProductGroupType>

/** The dates are texts "YYYY-MM-DD". */
const asContract = asRecord({
  contractNumber: asText,
  productName: asText,
  productCode: asText,
  productTypeCode: asText,
  currency: asText,
  /** In the contract's own currency. */
  balance: maybeNumber,
  /** Converted into đồng. */
  balanceQD: maybeNumber,
  openDate: asText,
  expiredDate: asText,
  /** The day that the figures are of. */
  bussinessDate: asText,
})
export type ServiceContractDTO = ReturnType<typeof asContract>

/** What a customer holds of one group; `balance` in đồng. */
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
