import { asRecord, asTextOrNumber, maybeFlag, maybeText, orEmpty } from '#/api/readers'

/** Additional information that employees have collected about a company. Empty if there is none. */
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
    /** This field and the next three can contain several texts in parentheses: "(first);(second)". */
    enterpriseCapacity: maybeText,
    competitiveCriteria: maybeText,
    otherInfo: maybeText,
    infrastructure: maybeText,
    totalEmployees: asTextOrNumber,
  }),
)
export type FurtherMiningInfoDTO = ReturnType<typeof asFurtherMiningInfo>

/** A contact person of a company. */
export const asLeadCorpContact = asRecord({
  /** New contact persons have no ID, or a temporary one, until they are saved. */
  id: asTextOrNumber,
  name: maybeText,
  /** Code of the person's job title. `positionName` is shown if this code is unknown. */
  position: maybeText,
  positionName: maybeText,
  idCard: maybeText,
  phone: maybeText,
  email: maybeText,
  /** Customers' contact persons use `birthday`, and leads' contact persons use `dateOfBirth`. */
  birthday: asTextOrNumber,
  dateOfBirth: asTextOrNumber,
  gender: maybeText,
  isDecisionMaker: maybeFlag,
  leadCode: maybeText,
  taxCode: maybeText,
})

export type LeadCorpContact = ReturnType<typeof asLeadCorpContact> & {
  /** What the server should do with this contact person. */
  action?: 'CREATE' | 'UPDATE' | 'DELETE'
  isCreate?: boolean
  isUpdate?: boolean
}
