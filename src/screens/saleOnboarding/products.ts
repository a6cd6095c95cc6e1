import { isSameText } from '#/utils/empty'
import type { OpportunityProduct } from './saleTypes'

type Products = OpportunityProduct[]

/** Compares product codes as strings: "101" comes before "20". */
export const byText = (a: OpportunityProduct, b: OpportunityProduct) =>
  isSameCode(a, b) ? 0 : `${a.productCode}` < `${b.productCode}` ? -1 : 1

/** Compares the numbers in product codes: "20" comes before "101". */
export const byNumber = (a: OpportunityProduct, b: OpportunityProduct) =>
  `${a.productCode}`.localeCompare(`${b.productCode}`, 'en', { numeric: true })

export const isSameCode = (a: OpportunityProduct, b: OpportunityProduct) =>
  isSameText(a.productCode, b.productCode)

/** Returns a unique key for a product. Products in different groups can have the same code. */
export const keyOf = ({ productCode, productGroup }: OpportunityProduct) =>
  `${productCode}\n${productGroup ?? ''}`

/** Returns the products that are not in `taken`. */
export function exclude(products: Products, taken: Products) {
  const keys = new Set(taken.map(keyOf))
  return products.filter(product => !keys.has(keyOf(product)))
}

/**
 * Returns the products of `catalogue` without duplicates. Entries from `existing` replace those from
 * `catalogue`.
 */
export function selectableProducts(catalogue: Products, existing: Products) {
  const found = existing.filter(product => catalogue.some(entry => isSameCode(entry, product)))
  const products = new Map<string, OpportunityProduct>()
  for (const product of [...found, ...catalogue]) {
    if (!products.has(keyOf(product))) products.set(keyOf(product), product)
  }
  return [...products.values()]
}

/** Returns the products to remove from an opportunity and those to add to it. */
export const productChanges = (existing: Products, wanted: Products): Products => [
  ...exclude(existing, wanted).map(product => ({ ...product, selected: false })),
  ...exclude(wanted, existing).map(product => ({ ...product, selected: true })),
]
