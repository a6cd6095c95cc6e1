import type { CommonItem } from '#/api/loginTypes'
import type { FilterOption } from '#/store/createListFilterSlice'
import type { OpportunityProduct } from './opportunityTypes'

export const optionOf = (value: string, text: string): FilterOption => ({ text, value, key: value })

export const commonOptions = (items: CommonItem[] | undefined) =>
  (items ?? []).map(({ code, name }) => optionOf(code, name))

export const productOptions = (products: OpportunityProduct[]) =>
  products.map(({ idProductTree, description }) =>
    optionOf(String(idProductTree), `${idProductTree} - ${description}`),
  )
