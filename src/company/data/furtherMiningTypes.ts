import { asRecord, asSent, maybeFlag, maybeText, orEmpty } from '#/api/readers'

/** What the bank's people have learnt about a company beyond its registration; empty when they know nothing. */
export const asFurtherMiningInfo = orEmpty(
  asRecord({
    operator: maybeText,
    operatorExp: maybeText,
    accountingStaff: maybeText,
    industry: maybeText,
    mainProduct: maybeText,
    marketDistribution: maybeText,
    seasonalFactors: maybeText,
    address: maybeText,
    /** This one and the next three may hold a list: "(first);(second)". */
    enterpriseCapacity: maybeText,
    competitiveCriteria: maybeText,
    otherInfo: maybeText,
    infrastructure: maybeText,
    totalEmployees: asSent,
  }),
)
export type FurtherMiningInfoDTO = ReturnType<typeof asFurtherMiningInfo>

/** A contact person of a company. */
export const asLeadCorpContact = asRecord({
  /** Null for one that the server does not know yet. */
  id: asSent,
  name: maybeText,
  /** A code of the contact positions; `positionName` is its text, or one of its own. */
  position: maybeText,
  positionName: maybeText,
  idCard: maybeText,
  phone: maybeText,
  email: maybeText,
  /** A customer's people have the first; a lead's, and those to be deleted, the second. */
  birthday: asSent,
  dateOfBirth: asSent,
  gender: maybeText,
  isDecisionMaker: maybeFlag,
  leadCode: maybeText,
  taxCode: maybeText,
})

export type LeadCorpContact = ReturnType<typeof asLeadCorpContact> & {
  /** What a save does with the row. */
  action?: 'CREATE' | 'UPDATE' | 'DELETE'
  isCreate?: boolean
  isUpdate?: boolean
}
