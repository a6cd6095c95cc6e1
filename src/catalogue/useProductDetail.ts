import { useLoad } from '#/api/useLoad'
import type { ProductInfo } from './catalogueTypes'
import { tariffApi } from './tariffApi'

/** The detail of a product, asked for unless it is among those `held`; `store` takes each new one. */
export function useProductDetail(
  productId: string | undefined,
  held: ProductInfo[],
  store: (detail: ProductInfo) => void,
) {
  return useLoad({
    key: ['productDetail', productId],
    load: () => tariffApi.fetchProductDetail(productId ?? ''),
    enabled: !!productId,
    cached: held.find(({ id }) => id === productId),
    store,
  })
}
