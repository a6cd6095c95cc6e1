import { asList, asRecord, asText, orEmpty } from '#/api/readers'

// `asText` converts numeric ids to text. This is safe here, because the app only sends these ids in URLs.

const asProduct = asRecord({ id: asText, name: asText, shortName: asText })

const asCategory = asRecord({ id: asText, name: asText, products: asList(asProduct) })

export const asCategories = orEmpty(asRecord({ categories: asList(asCategory) }))

export type CategoryDTO = ReturnType<typeof asCategory>

/** The categories and products of a catalogue. Both have a `list` of their ids, in the server's order. */
export type CatalogueIndex = {
  category: { byIds: Record<string, Omit<CategoryDTO, 'products'> & { products: string[] }>; list: string[] }
  product: { byIds: Record<string, ReturnType<typeof asProduct>>; list: string[] }
  /** The name and the product ids of each category. */
  sectionListData: { title: string; data: string[] }[]
}

const asProductProperty = asRecord({ name: asText, content: asText, isCompare: value => value === true })

export type ProductProperty = ReturnType<typeof asProductProperty>

export const asProductInfo = asRecord({
  id: asText,
  name: asText,
  upDatedDate: asText,
  effectiveDate: asText,
  attributes: asList(asProductProperty),
  attachments: asList(asRecord({ fileId: asText, name: asText })),
})

export type ProductInfo = ReturnType<typeof asProductInfo>
