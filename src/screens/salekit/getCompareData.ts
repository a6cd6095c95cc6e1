import type { ProductInfo, ProductProperty } from '#/catalogue/catalogueTypes'

type Compared = { name: string; left: string; right: string }

/** What two products tell under the same names, as far as the bank has marked it for comparison. */
export function getCompareData(left: ProductInfo, right: ProductInfo): Compared[] {
  const marked = [left, right].map(({ attributes }) => attributes.filter(({ isCompare }) => isCompare))
  const contentOf = (attributes: ProductProperty[] = [], name: string) =>
    attributes.find(attribute => attribute.name === name)?.content ?? ''
  const names = new Set(marked.flat().map(({ name }) => name))
  return [...names].map(name => ({
    name,
    left: contentOf(marked[0], name),
    right: contentOf(marked[1], name),
  }))
}
