/*
 * Fetches the tabs and the catalogues of the sales kit, passing each response through a reader
 * before the caller gets it.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asRecord, asText, orEmpty } from '#/api/readers'
import { asCategories } from '#/catalogue/catalogueTypes'
import { AppConstants } from '#/utils/constants'

const { MS_SALE } = ApiEndpoints

/** The tabs of the sales kit. `type` identifies the catalogue that a tab shows. */
const asTabs = orEmpty(asRecord({ functions: asList(asRecord({ name: asText, type: asText })) }))

export const salekitApi = {
  getSalekitTab: () =>
    apiClient
      .get(MS_SALE.SALEKIT_FUNCTION, { saleKitType: AppConstants.CATEGORY_TYPE.SALE_KIT })
      .then(asTabs),

  // `saleKitType` is the `type` of a tab, and `bizLine` is the code of a division.
  fetchCategoryProduct: (saleKitType: string, bizLine: string) =>
    apiClient.get(MS_SALE.CATEGORIES_PRODUCTS, { saleKitType, bizLine }).then(asCategories),
}
