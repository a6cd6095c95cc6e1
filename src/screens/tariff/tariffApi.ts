import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { CategoriesAnswer, ProductInfo } from '#/catalogue/catalogueTypes'

const { MS_SALE } = ApiEndpoints

export const tariffApi = {
  fetchCategoriesProduct: (saleKitType: string) =>
    apiClient.get<CategoriesAnswer>(MS_SALE.CATEGORIES_PRODUCTS, { saleKitType, bizLine: 'SME' }),

  fetchProductDetail: (productId: number) =>
    apiClient.get<ProductInfo>(MS_SALE.PRODUCT_DETAIL, { productId }),
}
