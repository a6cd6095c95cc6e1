import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { CategoriesAnswer, ProductInfo } from '#/catalogue/catalogueTypes'

const { MS_SALE } = ApiEndpoints

export const tariffApi = {
  fetchCategoriesProduct: (saleKitType: string) =>
    apiClient.get<CategoriesAnswer>(MS_SALE.CATEGORIES_PRODUCTS, { saleKitType, bizLine: 'SME' }),

  async fetchProductDetail(productId: number): Promise<ProductInfo> {
    const product = await apiClient.get<ProductInfo>(MS_SALE.PRODUCT_DETAIL, { productId })
    // A list without entries may be missing.
    return { ...product, attributes: product?.attributes ?? [], attachments: product?.attachments ?? [] }
  },
}
