import type { OpportunityProduct } from './saleTypes'

type Products = OpportunityProduct[]

/** By the code read as a text: "101" before "20". */
export const byText = (a: OpportunityProduct, b: OpportunityProduct) =>
  a.productCode < b.productCode ? -1 : a.productCode > b.productCode ? 1 : 0

/** By the numbers in the code: "20" before "101". */
export const byNumber = (a: OpportunityProduct, b: OpportunityProduct) =>
  a.productCode.localeCompare(b.productCode, 'en', { numeric: true })

/** Those of the products whose codes are not among the others. */
export const without = (products: Products, taken: Products) => {
  const codes = new Set(taken.map(({ productCode }) => productCode))
  return products.filter(({ productCode }) => !codes.has(productCode))
}

/** What turns the products that an opportunity has into those that it is to have. */
export const productChanges = (held: Products, wanted: Products): Products => [
  ...without(held, wanted).map(product => ({ ...product, selected: false })),
  ...without(wanted, held).map(product => ({ ...product, selected: true })),
]
