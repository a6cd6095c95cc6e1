import {
  asList,
  asRecord,
  asText,
  asTextOrNumber,
  maybe,
  maybeFlag,
  maybeText,
  optionalText,
  orEmpty,
} from './readers'

/** The logged-in user. The server's watermark settings can refer to any of these fields by name. */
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

/**
 * Identifies the permission that a request needs. Sent with many requests, so that the server can check it.
 */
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

/** An employee's role in one division, such as SME. */
export const asAccountType = asRecord({
  blockCode: maybeText,
  levelRMCode: maybeText,
  titleGroupId: asTextOrNumber,
})
export type EmployeeAccountType = ReturnType<typeof asAccountType>

export type BodyRuleTitle = { divisionCode: string; levelRmCode: string; titleGroupId: string | number }

/** A rule that limits the divisions, branches and RMs in the sales screens. */
export const asRuleTitle = asRecord({
  division: asText,
  ruleDivision: maybe(
    asRecord({
      /** Division codes separated by commas, or "All". */
      division: maybeText,
      branch: maybe(asList(asText)),
      /** Levels of the RMs that the app loads for the sales screens, such as "SME_RM1". */
      ruleAssign: maybe(asList(asText)),
      view: maybe(asList(value => value)),
    }),
  ),
})
export type RuleTitle = ReturnType<typeof asRuleTitle>

/** The server's record of a feature that the user has opened in the app. The app only changes `endTime`. */
export const asUsageRecord = asRecord({ endTime: asTextOrNumber })
export type StoredUsageRecord = ReturnType<typeof asUsageRecord>
