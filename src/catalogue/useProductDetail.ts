import { useLoad } from '#/api/useLoad'
import type { ProductInfo } from './catalogueTypes'
import { tariffApi } from './tariffApi'

/**
 * Loads the details of a product, unless `loaded` already contains them. Calls `store` with newly loaded
 * details.
 */
export function useProductDetail(
  productId: string | undefined,
  loaded: ProductInfo[],
  store: (detail: ProductInfo) => void,
) {
  return useLoad({
    key: ['productDetail', productId],
    load: () => tariffApi.fetchProductDetail(productId ?? ''),
    enabled: !!productId,
    cached: loaded.find(({ id }) => id === productId),
    store,
  })
}
