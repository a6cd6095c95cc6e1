import type { UserBranch } from '#/api/organisationApi'
import { withCode } from '#/utils/withCode'
import type { FilterOption } from './createListFilterSlice'

/** Returns the picker options for selecting a branch, starting with "Tất cả" (all). */
export function branchOptions(branches: UserBranch[]): FilterOption[] {
  const options = branches.map(({ code, name }, index) => ({
    text: withCode(code, name),
    value: code,
    key: index + 1,
  }))
  return [{ text: 'Tất cả', value: null, key: 0 }, ...options]
}
