import type { CommonItem } from '#/api/loginTypes'
import type { FilterOption } from '#/store/createListFilterSlice'
import { convertString } from '#/utils/empty'
import { withCode } from '#/utils/withCode'
import type { OpportunityProduct } from './opportunityTypes'

type Code = string | number | null | undefined

/** Creates a picker option. Numeric codes become texts, because the forms store texts. */
export function createOption(code: Code, text: string): FilterOption {
  const value = convertString(code)
  return { text, value, key: value }
}

/** Returns a list with one option, "code - name". The list is empty if there is no `key`. */
export const codeNameOption = (key: Code, code: Code, name: Code) =>
  key ? [createOption(key, withCode(code, name))] : []

export const commonOptions = (items: CommonItem[] | undefined) =>
  (items ?? []).map(({ code, name }) => createOption(code, name))

export const productOptions = (products: OpportunityProduct[]) =>
  products.flatMap(({ idProductTree, description }) =>
    codeNameOption(idProductTree, idProductTree, description),
  )
