import {
  asList,
  asRecord,
  asSent,
  asText,
  maybe,
  maybeFlag,
  maybeText,
  optionalText,
  orEmpty,
} from './readers'

/** The logged-in user; the watermark reads a member by its name, whichever the server names. */
export const asBasicUserInfo = asRecord({
  username: asText,
  fullName: asText,
  code: optionalText,
  hrsCode: asText,
  branch: asText,
  branchName: optionalText,
  gender: optionalText,
})
export type BasicUserInfo = ReturnType<typeof asBasicUserInfo>

export const asDetailUserInfo = asRecord({ email: maybeText, phone: maybeText, position: maybeText })
export type DetailUserInfo = ReturnType<typeof asDetailUserInfo>

export const asBlock = asRecord({ code: asText, name: asText })
export type BlockInfo = ReturnType<typeof asBlock>

export const asPermission = asRecord({ rsname: asText, rsid: asText })
export type PermissionResource = ReturnType<typeof asPermission>

/** What most calls are sent with; whether it suffices is for the server to say. */
export type Permission = { rsId: string; scope: 'VIEW' }

export const asCommonItem = asRecord({
  commonCategoryCode: asText,
  code: asText,
  name: asText,
  value: maybeText,
  description: maybeText,
  isDefault: maybeFlag,
})
export type CommonItem = ReturnType<typeof asCommonItem>

export type FunctionMenuItem = { code: string; name: string; children: FunctionMenuItem[] }

export function asMenuItem(value: unknown): FunctionMenuItem {
  return orEmpty(asRecord({ code: asText, name: asText, children: asList(asMenuItem) }))(value)
}

export const asRoleTitle = asRecord({ division: asText, divisionName: asText, manager: maybeFlag })
export type RoleTitleDTO = ReturnType<typeof asRoleTitle>

/** One kind of account that an employee holds. */
export const asAccountType = asRecord({ blockCode: maybeText, levelRMCode: maybeText, titleGroupId: asSent })
export type EmployeeAccountType = ReturnType<typeof asAccountType>

export type BodyRuleTitle = { divisionCode: string; levelRmCode: string; titleGroupId: string | number }

/** What a title lets its holder see and do in sales, each member as far as there is a rule for it. */
export const asRuleTitle = asRecord({
  division: asText,
  ruleDivision: maybe(
    asRecord({
      /** Codes of the blocks, with commas between them, or "All". */
      division: maybeText,
      branch: maybe(asList(asText)),
      /** Levels of RMs. */
      ruleAssign: maybe(asList(asText)),
      view: maybe(asList(value => value)),
    }),
  ),
})
export type RuleTitle = ReturnType<typeof asRuleTitle>

/** As the server has stored it. Nothing of it is read: it goes back whole, with its end. */
export const asUsageRecord = asRecord({ endTime: asSent })
export type StoredUsageRecord = ReturnType<typeof asUsageRecord>
