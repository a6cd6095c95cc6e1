import type { ProductInfo, ProductProperty } from '#/catalogue/catalogueTypes'

type Compared = { name: string; left: string; right: string }

/**
 * Lists the attributes of two products side by side. Only includes attributes that are marked with
 * `isCompare`.
 */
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
