import { isSameText } from '#/utils/empty'
import type { OpportunityProduct } from './saleTypes'

type Products = OpportunityProduct[]

/** By the code read as a text: "101" before "20". */
export const byText = (a: OpportunityProduct, b: OpportunityProduct) =>
  isSameCode(a, b) ? 0 : `${a.productCode}` < `${b.productCode}` ? -1 : 1

/** By the numbers in the code: "20" before "101". */
export const byNumber = (a: OpportunityProduct, b: OpportunityProduct) =>
  `${a.productCode}`.localeCompare(`${b.productCode}`, 'en', { numeric: true })

export const isSameCode = (a: OpportunityProduct, b: OpportunityProduct) =>
  isSameText(a.productCode, b.productCode)

/** One code in two groups is two products. */
export const keyOf = ({ productCode, productGroup }: OpportunityProduct) =>
  `${productCode}\n${productGroup ?? ''}`

/** Those of the products that are not among the others. */
export function without(products: Products, taken: Products) {
  const keys = new Set(taken.map(keyOf))
  return products.filter(product => !keys.has(keyOf(product)))
}

/** What there is to choose, each product once; those that an opportunity holds stand ahead of their code's entries. */
export function offered(catalogue: Products, held: Products) {
  const found = held.filter(product => catalogue.some(entry => isSameCode(entry, product)))
  const products = new Map<string, OpportunityProduct>()
  for (const product of [...found, ...catalogue]) {
    if (!products.has(keyOf(product))) products.set(keyOf(product), product)
  }
  return [...products.values()]
}

/** What turns the products that an opportunity has into those that it is to have. */
export const productChanges = (held: Products, wanted: Products): Products => [
  ...without(held, wanted).map(product => ({ ...product, selected: false })),
  ...without(wanted, held).map(product => ({ ...product, selected: true })),
]
