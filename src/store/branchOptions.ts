import type { UserBranch } from '#/api/organisationApi'
import { withCode } from '#/utils/withCode'
import type { FilterOption } from './createListFilterSlice'

/** The options of a search by branch. */
export function branchOptions(branches: UserBranch[]): FilterOption[] {
  const options = branches.map(({ code, name }, place) => ({
    text: withCode(code, name),
    value: code,
    key: place + 1,
  }))
  return [{ text: 'Tất cả', value: null, key: 0 }, ...options]
}
