import type { BodyRuleTitle, EmployeeAccountType } from '#/api/loginTypes'

/** The question that the title rules of a user are asked with, one entry for each of his account types. */
export function parseBodyForTitleApi(accountTypes: EmployeeAccountType[]): BodyRuleTitle[] {
  return accountTypes.map(({ blockCode, levelRMCode, titleGroupId }) => ({
    divisionCode: blockCode || '',
    levelRmCode: levelRMCode || '',
    titleGroupId: titleGroupId || '',
  }))
}
