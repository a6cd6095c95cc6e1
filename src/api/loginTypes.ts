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

/**
 * The logged-in user. The server decides which of these fields appears in the app's watermark, and refers to
 * the field by name.
 */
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

/** Permission that an HTTP request needs. The app sends the permission with the request. */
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

/** An employee's role in one division (for example, in the SME division). */
export const asAccountType = asRecord({
  blockCode: maybeText,
  levelRMCode: maybeText,
  titleGroupId: asTextOrNumber,
})
export type EmployeeAccountType = ReturnType<typeof asAccountType>

export type BodyRuleTitle = { divisionCode: string; levelRmCode: string; titleGroupId: string | number }

/** The divisions, branches and RMs that the user can see in the sales screens. */
export const asRuleTitle = asRecord({
  division: asText,
  ruleDivision: maybe(
    asRecord({
      /** Division codes separated by commas, or "All". */
      division: maybeText,
      branch: maybe(asList(asText)),
      /** RM levels, such as "SME_RM1". The sales screens only load RMs of these levels. */
      ruleAssign: maybe(asList(asText)),
      view: maybe(asList(value => value)),
    }),
  ),
})
export type RuleTitle = ReturnType<typeof asRuleTitle>

/**
 * An entry in the server's usage log, for a feature that the user opened. The app changes only the field
 * `endTime`.
 */
export const asUsageRecord = asRecord({ endTime: asTextOrNumber })
export type StoredUsageRecord = ReturnType<typeof asUsageRecord>
