type Text = string | null
type Amount = number | string | null

/** A group of the bank's products; the list of them gives the order of a customer's groups. */
export type ProductGroupTypeDTO = { groupCode: string; groupName: string }

/** What a customer holds of one group; `balance` in đồng. */
export type ServiceProductGroupDTO = {
  groupCode?: Text
  groupName?: Text
  balance?: Amount
  data?: ServiceContractDTO[] | null
}

/** The dates are texts "YYYY-MM-DD". */
export type ServiceContractDTO = {
  contractNumber?: Text
  productName?: Text
  productCode?: Text
  productTypeCode?: Text
  currency?: Text
  /** In the contract's own currency. */
  balance?: Amount
  /** Converted into đồng. */
  balanceQD?: Amount
  openDate?: Text
  expiredDate?: Text
  /** The day that the figures are of. */
  bussinessDate?: Text
}

export type ServiceContractDetailDTO = { name?: Text; data?: { key?: Text; value?: Amount }[] | null }
