import { saleOpportunityApi } from './saleOpportunityApi'
import type { OpportunityProduct, RecordId } from './saleTypes'

const PAGE_SIZE = 10

/** Loads one page of an opportunity's products. A page with fewer than ten products is the last one. */
export async function productPage(opportunityId: RecordId, page: number) {
  const rows = await saleOpportunityApi.fetchDataProductsById(opportunityId, page, PAGE_SIZE)
  return { rows, pages: rows.length < PAGE_SIZE ? page + 1 : Number.POSITIVE_INFINITY }
}

export async function allProducts(opportunityId: RecordId, page = 0): Promise<OpportunityProduct[]> {
  const { rows, pages } = await productPage(opportunityId, page)
  return page + 1 < pages ? [...rows, ...(await allProducts(opportunityId, page + 1))] : rows
}
