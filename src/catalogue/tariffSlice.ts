import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { AppConstants } from '#/utils/constants'
import type { CatalogueIndex, ProductInfo } from './catalogueTypes'
import { convertData } from './convertData'
import { tariffApi } from './tariffApi'

const { TARIFF, INTEREST_RATE } = AppConstants.SALEKIT_TYPE

export type CatalogueKind = typeof TARIFF | typeof INTEREST_RATE

type Catalogue = { type: CatalogueKind; tariffCategory: CatalogueIndex; productDetail?: ProductInfo }

/** Loads the catalogue of fees or of lending rates, and the details of its first product. */
export async function fetchCategory(type: CatalogueKind): Promise<Catalogue> {
  const { categories } = await tariffApi.fetchCategoriesProduct(type)
  const tariffCategory = convertData(categories)
  const [selectedId] = tariffCategory.product.list
  const productDetail = selectedId ? await tariffApi.fetchProductDetail(selectedId) : undefined
  return { type, tariffCategory, productDetail }
}

/** Catalogues of fees and lending rates. Kept until the session ends. */
const tariffSlice = createSlice({
  name: 'tariff',
  initialState: {
    tariffCategory: convertData([]),
    interestCategories: convertData([]),
    /** Product details that have already been loaded. */
    tariffProductDetail: [] as ProductInfo[],
  },
  reducers: {
    setCategoriesData(state, { payload }: PayloadAction<Catalogue>) {
      const { type, tariffCategory, productDetail } = payload
      state[type === TARIFF ? 'tariffCategory' : 'interestCategories'] = tariffCategory
      if (productDetail) state.tariffProductDetail.push(productDetail)
    },
    setProductDetail(state, { payload }: PayloadAction<ProductInfo>) {
      state.tariffProductDetail.push(payload)
    },
  },
})

export const { setCategoriesData, setProductDetail } = tariffSlice.actions
export const tariffReducer = tariffSlice.reducer
