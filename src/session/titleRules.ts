import type { BodyRuleTitle, EmployeeAccountType } from '#/api/loginTypes'

/** Returns the request body for loading a user's sales rules, with one entry per account type. */
export function parseBodyForTitleApi(accountTypes: EmployeeAccountType[]): BodyRuleTitle[] {
  return accountTypes.map(({ blockCode, levelRMCode, titleGroupId }) => ({
    divisionCode: blockCode || '',
    levelRmCode: levelRMCode || '',
    titleGroupId: titleGroupId || '',
  }))
}
