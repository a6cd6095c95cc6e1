/** The logged-in user as the server answers it; every field is kept, the watermark reads one by name. */
export type BasicUserInfo = {
  username: string
  fullName: string
  code?: string
  hrsCode: string
  branch: string
  branchName?: string
  gender?: string
  [field: string]: unknown
}

export type DetailUserInfo = { email?: string; phone?: string; position?: string; [field: string]: unknown }
export type BlockInfo = { code: string; name: string }
export type PermissionResource = { rsname: string; rsid: string }

export type CommonItem = {
  commonCategoryCode: string
  code: string
  name: string
  value?: string | null
  description?: string | null
  isDefault?: boolean
}

export type FunctionMenuItem = { code: string; name: string; children?: FunctionMenuItem[] | null }
export type RoleTitleDTO = { division: string; divisionName: string; manager: boolean }

/** One kind of account that an employee holds; members may be missing. */
export type EmployeeAccountType = {
  blockCode?: string | null
  levelRMCode?: string | null
  titleGroupId?: string | number | null
}

export type BodyRuleTitle = { divisionCode: string; levelRmCode: string; titleGroupId: string | number }

/** What a title lets its holder see and do in sales, each member as far as there is a rule for it. */
export type RuleTitle = {
  division: string
  ruleDivision?: {
    /** Codes of the blocks, with commas between them, or "All". */
    division?: string | null
    branch?: string[]
    /** Levels of RMs. */
    ruleAssign?: string[]
    view?: unknown[]
  } | null
}

/** One record of what a user opened and when; the one without `endTime` is still open. */
export type UsageRecord = {
  deviceId: string
  deviceName: string
  userId: string
  userName: string
  appCode: string
  appName: string
  createdBy: string
  functionCode: string
  functionName: string
  loginTime?: number
  startTime?: number
  endTime?: number
}
