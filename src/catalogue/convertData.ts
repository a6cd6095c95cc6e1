import type { CatalogueIndex, CategoryDTO } from './catalogueTypes'

export function convertData(categories: CategoryDTO[]): CatalogueIndex {
  const products = categories.flatMap(category => category.products)
  const entries = categories.map(category => ({
    ...category,
    products: category.products.map(({ id }) => id),
  }))
  return {
    category: index(entries),
    product: index(products),
    sectionListData: entries.map(entry => ({ title: entry.name, data: entry.products })),
  }
}

function index<Entry extends { id: string }>(entries: Entry[]) {
  return {
    byIds: Object.fromEntries(entries.map(entry => [entry.id, entry])),
    list: entries.map(({ id }) => id),
  }
}
