import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { CategoriesAnswer } from '#/catalogue/catalogueTypes'
import { AppConstants } from '#/utils/constants'

const { MS_SALE } = ApiEndpoints

/** The tabs of the sales kit; `type` names the catalogue behind one. */
type SalekitTabs = { functions?: { name: string; type: string }[] | null }

export const salekitApi = {
  getSalekitTab: () =>
    apiClient.get<SalekitTabs>(MS_SALE.SALEKIT_FUNCTION, {
      saleKitType: AppConstants.CATEGORY_TYPE.SALE_KIT,
    }),

  fetchCategoryProduct: (saleKitType: string, bizLine: string) =>
    apiClient.get<CategoriesAnswer>(MS_SALE.CATEGORIES_PRODUCTS, { saleKitType, bizLine }),
}
