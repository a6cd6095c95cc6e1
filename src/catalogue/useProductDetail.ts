import { useLoad } from '#/api/useLoad'
import { tariffApi } from '#/screens/tariff/tariffApi'
import type { ProductInfo } from './catalogueTypes'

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
