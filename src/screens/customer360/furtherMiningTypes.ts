type Text = string | null

/** What the bank's people have learnt about a company beyond its registration. */
export type FurtherMiningInfoDTO = {
  operator?: Text
  operatorExp?: Text
  accountingStaff?: Text
  industry?: Text
  mainProduct?: Text
  marketDistribution?: Text
  seasonalFactors?: Text
  address?: Text
  /** This one and the next three may hold a list: "(first);(second)". */
  enterpriseCapacity?: Text
  competitiveCriteria?: Text
  otherInfo?: Text
  infrastructure?: Text
  totalEmployees?: Text | number
}

/** A contact person of a company. */
export type LeadCorpContact = {
  /** Null for one that the server does not know yet. */
  id: string | null
  name?: Text
  /** A code of the contact positions; `positionName` is its text, or one of its own. */
  position?: Text
  positionName?: Text
  idCard?: Text
  phone?: Text
  email?: Text
  birthday?: Text
  gender?: Text
  isDecisionMaker?: boolean | null
  leadCode?: Text
  taxCode?: Text

  /** What a save does with the row; one that is deleted carries `dateOfBirth` in place of `birthday`. */
  action?: 'CREATE' | 'UPDATE' | 'DELETE'
  isCreate?: boolean
  isUpdate?: boolean
  dateOfBirth?: Text
}
