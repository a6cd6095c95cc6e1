import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asCategories, asProductInfo } from './catalogueTypes'

const { MS_SALE } = ApiEndpoints

export const tariffApi = {
  fetchCategoriesProduct: (saleKitType: string) =>
    apiClient.get(MS_SALE.CATEGORIES_PRODUCTS, { saleKitType, bizLine: 'SME' }).then(asCategories),

  fetchProductDetail: (productId: string | number) =>
    apiClient.get(MS_SALE.PRODUCT_DETAIL, { productId }).then(asProductInfo),
}
