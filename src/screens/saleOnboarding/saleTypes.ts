/** What a list is asked for by everybody: the records within the user's title rules. */
type Scope = {
  lstBranches: string[]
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
  /** Left out for a user whose rules allow no block. */
  divisionCode?: string
  opportunityCode: string
  identifiedNumber: string
  registrationNumber: string
  listAssignTo: string[]
}

export type TargetSearchBody = Scope & {
  customerCode: string
  customerName: string
  registrationNumber: string
  division: string
  listTargetRMCode: string[]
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
  listSaleRMCode: string[]
  saleStatus: string
  saleCode: string
  targetCode: string
}

/** One page of a list, and how many records there are in all. */
export type RecordPage<Row> = { content?: Row[] | null; totalElements?: number | null }

/** The server's own key of a record; in the address it is a text. */
export type RecordId = string | number

export type OpportunityRow = {
  id: RecordId
  opportunityCode: string
  customerCode: string
  fullName: string
  status: string
  divisionCode: string
}

/** Branches and RMs stand as "code - name" in all details. */
export type OpportunityDetail = {
  opportunityCode?: string | null
  opportunityBranch?: string | null
  assignTo?: string | null
  status?: string | null
}

/** A product of the catalogue; one that an opportunity has already carries an `id` and that of the opportunity. */
export type OpportunityProduct = {
  id?: RecordId
  opportunityId?: RecordId
  productCode: string
  productName?: string | null
  productGroup?: string | null
  /** In a list of changes: whether it joins the opportunity or leaves it. */
  selected?: boolean
}

export type ProductQuery = {
  rmLevelCode?: string
  customerDivision: 'SME'
  search: string
  page: number
  size: number
}

export type OpportunityCustomer = {
  customerInfo?: {
    fullName?: string | null
    registrationDate?: string | null
    nationality?: string | null
    mobileNumber?: string | null
    registrationNumber?: string | null
    employeesNo?: number | string | null
    industryCode?: string | null
    industryDes?: string | null
    address?: string | null
  } | null
  systemInfo?: {
    code?: string | null
    /** The block. */
    accountType?: string | null
    sector?: string | null
    sectorName?: string | null
    branchCode?: string | null
    branchName?: string | null
  } | null
}

export type OpportunityAddBody = {
  fullName: string
  registrationDate: string
  nationality: string
  mobileNumber: string
  registrationNumber: string
  employeesNo: number | string
  customerCode: string
  accountType: string
  divisionCode: string
  address: string
  sectorName: string
  industryCode: string
  segment: string
  branchCode: string
  /** The RM who looks after the customer. */
  rmCode: string
  opportunityBranch: string
  opportunityBranchName?: string
  /** The RM who gets the opportunity. */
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

export type SellTargetRecord = {
  id: RecordId
  targetCode: string
  targetStatus: string
  customerCode: string
  customerName: string
  opportunityCode: string
  division: string
}

export type SellTargetDetail = {
  targetCode?: string | null
  targetStatus?: string | null
  targetRMCode?: string | null
  targetBranchName?: string | null
  product?: string | null
  action?: string | null
  createdBy?: string | null
  createdDate?: string | null
}

export type TargetUpdateRequest = {
  id: RecordId
  targetRMCode: string
  targetBranchCode: string
  targetStatus: string
}

export type SaleOnboardingRecord = {
  id: RecordId
  saleCode: string
  saleStatus: string
  customerCode: string
  customerName: string
  targetCode: string
  opportunityCode: string
  division: string
}

export type SaleOnboardingDetailRecord = {
  saleCode?: string | null
  saleStatus?: string | null
  saleRMCode?: string | null
  saleBranchName?: string | null
  product?: string | null
  createdBy?: string | null
  createdDate?: string | null
}

export type SaleUpdateBody = {
  id: RecordId
  saleCode: string
  productCode: string
  saleBranchCode: string
  saleRMCode: string
  saleStatus: string
  rsId: string
  scope: 'UPDATE'
  division: string
}

/** An RM and a branch within the user's title rules. */
export type RuleRmRecord = {
  rmCode: string
  rmName?: string | null
  branchCode: string
  active?: boolean | null
  statusWork?: string | null
}
export type RuleBranchRecord = { code: string; name?: string | null }

export type RmLookupBody = {
  lstBranchCode?: string[] | null
  lstLevelRmCode?: string[] | null
  rsId: string
  scope: 'VIEW'
}
export type BranchLookupBody = { listBranchCode?: string[] | null; rsId: string; scope: 'VIEW' }
