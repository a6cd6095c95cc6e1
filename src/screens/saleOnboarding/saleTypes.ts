import {
  asList,
  asRecord,
  asText,
  asTextOrNumber,
  maybe,
  maybeFlag,
  maybeText,
  orEmpty,
  type Reader,
} from '#/api/readers'

/** A code from the server, which can be a string or a number. */
type Code = string | number

const asCode: Reader<Code> = value => asTextOrNumber(value) ?? ''

/** Checks the response of requests that return null on success. */
export const asNullSuccess: Reader<boolean> = value => value === null

/** Fields of a search request that limit the results to what the user may see. */
type Scope = {
  lstBranches: Code[]
  listRuleView: unknown[]
  allRm: true
  allBranch: true
  rsId: string
  scope: 'VIEW'
}

export type OpportunitySearchBody = Scope & {
  fullName: string
  customerCode: string
  status: string
  mobileNumber: string
  /** Omitted if the user's permission rules give no access to any division. */
  divisionCode?: string
  opportunityCode: string
  identifiedNumber: string
  registrationNumber: string
  listAssignTo: Code[]
}

export type TargetSearchBody = Scope & {
  customerCode: string
  customerName: string
  registrationNumber: string
  division: string
  listTargetRMCode: Code[]
  targetStatus: string
  opportunityCode: string
  targetCode: string
}

export type SaleOnboardingSearchBody = Scope & {
  customerCode: string
  customerName: string
  registrationNumber: string
  division: string
  saleBranchCode: string
  listSaleRMCode: Code[]
  saleStatus: string
  saleCode: string
  targetCode: string
}

/** ID of an opportunity, target or sale on the server. Always a string if it comes from the URL. */
export type RecordId = Code

export const asOpportunityRow = asRecord({
  id: asCode,
  opportunityCode: asText,
  customerCode: asText,
  fullName: asText,
  status: asText,
  divisionCode: asText,
})

/** Details of an opportunity. `opportunityBranch` and `assignTo` are texts of the form "code - name". */
export const asOpportunityDetail = asRecord({
  opportunityCode: maybeText,
  opportunityBranch: maybeText,
  assignTo: maybeText,
  status: maybeText,
})
export type OpportunityDetail = ReturnType<typeof asOpportunityDetail>

/** A product of the catalogue or of an opportunity. Only the products of an opportunity have an `id`. */
const asProduct = asRecord({
  id: asTextOrNumber,
  productCode: asCode,
  productName: maybeText,
  productGroup: maybeText,
})

export const asProducts = (value: unknown) => orEmpty(asRecord({ content: asList(asProduct) }))(value).content

export type OpportunityProduct = ReturnType<typeof asProduct> & {
  opportunityId?: RecordId
  /** In a list of changes: true for a product to add, false for one to remove. */
  selected?: boolean
}

export type ProductQuery = {
  rmLevelCode?: string
  customerDivision: 'SME'
  search: string
  page: number
  size: number
}

export const asOpportunityCustomer = asRecord({
  customerInfo: maybe(
    asRecord({
      fullName: asText,
      registrationDate: asText,
      nationality: asText,
      mobileNumber: asCode,
      registrationNumber: asCode,
      employeesNo: asCode,
      industryCode: asCode,
      industryDes: asText,
      address: asText,
    }),
  ),
  systemInfo: maybe(
    asRecord({
      code: asCode,
      /** The customer's division, such as "SME". */
      accountType: asText,
      sector: asCode,
      sectorName: asText,
      branchCode: asCode,
      branchName: asText,
    }),
  ),
})
export type OpportunityCustomer = ReturnType<typeof asOpportunityCustomer>

export type OpportunityAddBody = {
  fullName: string
  registrationDate: string
  nationality: string
  mobileNumber: Code
  registrationNumber: Code
  employeesNo: Code
  customerCode: Code
  accountType: string
  divisionCode: string
  address: string
  sectorName: string
  industryCode: Code
  segment: Code
  branchCode: Code
  /** The RM who manages the customer. */
  rmCode: string
  opportunityBranch: string
  opportunityBranchName?: string
  /** The RM who is assigned to the opportunity. */
  assignTo: string
  assignToName?: string
  productDTOList: OpportunityProduct[]
}

export type OpportunityUpdateBody = {
  id: RecordId
  opportunityBranch: string
  assignTo: string
  status: string
  productDTOList: OpportunityProduct[]
  rsId: string
  scope: 'UPDATE'
  divisionCode: string
}

export const asSellTargetRecord = asRecord({
  id: asCode,
  targetCode: asText,
  targetStatus: asText,
  customerCode: asText,
  customerName: asText,
  opportunityCode: asText,
  division: asText,
})

export const asSellTargetDetail = asRecord({
  targetCode: maybeText,
  targetStatus: maybeText,
  targetRMCode: maybeText,
  targetBranchName: maybeText,
  product: maybeText,
  action: maybeText,
  createdBy: maybeText,
  createdDate: maybeText,
})
export type SellTargetDetail = ReturnType<typeof asSellTargetDetail>

export type TargetUpdateRequest = {
  id: RecordId
  targetRMCode: string
  targetBranchCode: string
  targetStatus: string
}

export const asSaleOnboardingRecord = asRecord({
  id: asCode,
  saleCode: asText,
  saleStatus: asText,
  customerCode: asText,
  customerName: asText,
  targetCode: asText,
  opportunityCode: asText,
  division: asText,
})

export const asSaleOnboardingDetail = asRecord({
  saleCode: asTextOrNumber,
  saleStatus: maybeText,
  saleRMCode: maybeText,
  saleBranchName: maybeText,
  product: asTextOrNumber,
  createdBy: maybeText,
  createdDate: maybeText,
})
export type SaleOnboardingDetailRecord = ReturnType<typeof asSaleOnboardingDetail>

export type SaleUpdateBody = {
  id: RecordId
  saleCode: Code
  productCode: Code
  saleBranchCode: string
  saleRMCode: string
  saleStatus: string
  rsId: string
  scope: 'UPDATE'
  division: string
}

/** An RM whose records the user may see. The RM may be inactive or on leave. */
export const asRuleRm = asRecord({
  rmCode: asCode,
  rmName: maybeText,
  branchCode: asText,
  active: maybeFlag,
  statusWork: maybeText,
})
export type RuleRmRecord = ReturnType<typeof asRuleRm>

export const asRuleBranch = asRecord({ code: asCode, name: maybeText })
export type RuleBranchRecord = ReturnType<typeof asRuleBranch>

export type RmLookupBody = {
  lstBranchCode?: string[] | null
  lstLevelRmCode?: string[] | null
  rsId: string
  scope: 'VIEW'
}
export type BranchLookupBody = { listBranchCode?: string[] | null; rsId: string; scope: 'VIEW' }
