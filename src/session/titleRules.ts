import type { BodyRuleTitle, EmployeeAccountType } from '#/api/loginTypes'

/** Converts the user's account types to the request body of `loginAPI.getTitle`. */
export function parseBodyForTitleApi(accountTypes: EmployeeAccountType[]): BodyRuleTitle[] {
  return accountTypes.map(({ blockCode, levelRMCode, titleGroupId }) => ({
    divisionCode: blockCode || '',
    levelRmCode: levelRMCode || '',
    titleGroupId: titleGroupId || '',
  }))
}
