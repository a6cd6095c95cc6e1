import type { CommonItem } from '#/api/loginTypes'
import type { FilterOption } from '#/store/createListFilterSlice'
import { convertString } from '#/utils/empty'
import { withCode } from '#/utils/withCode'
import type { OpportunityProduct } from './opportunityTypes'

type Code = string | number | null | undefined

/** The forms hold texts, whichever way a code has come. */
export function optionOf(code: Code, text: string): FilterOption {
  const value = convertString(code)
  return { text, value, key: value }
}

/** "1001 - Vay vốn lưu động", or no option for what has no `key` to be named by. */
export const namedOption = (key: Code, code: Code, name: Code) =>
  key ? [optionOf(key, withCode(code, name))] : []

export const commonOptions = (items: CommonItem[] | undefined) =>
  (items ?? []).map(({ code, name }) => optionOf(code, name))

export const productOptions = (products: OpportunityProduct[]) =>
  products.flatMap(({ idProductTree, description }) => namedOption(idProductTree, idProductTree, description))
