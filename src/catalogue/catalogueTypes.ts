type ProductDTO = { id: number; name: string; shortName: string }

export type CategoryDTO = { id: number; name: string; products?: ProductDTO[] | null }

export type CategoriesAnswer = { categories?: CategoryDTO[] | null }

/** The categories of one kind and their products, found by id; the lists keep the server's order. */
export type CatalogueIndex = {
  category: { byIds: Record<number, Omit<CategoryDTO, 'products'> & { products: number[] }>; list: number[] }
  product: { byIds: Record<number, ProductDTO>; list: number[] }
  /** The ids of the products under the name of their category. */
  sectionListData: { title: string; data: number[] }[]
}

export type ProductProperty = { name: string; content?: string | null; isCompare?: boolean }

export type ProductFile = { fileId: string | number; name: string }

export type ProductInfo = {
  id: number
  name: string
  shortName: string
  upDatedDate?: string | null
  effectiveDate?: string | null
  attributes: ProductProperty[]
  attachments: ProductFile[]
}
