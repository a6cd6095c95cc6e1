import { useLoad } from '#/api/useLoad'
import { useAppDispatch } from '#/store/hooks'
import { store } from '#/store/store'
import { productOptions } from './options'
import { saleOpportunityApi } from './saleOpportunityApi'
import { dataChildProducts, dataListStatus, dataParentProduct } from './saleOpportunityFilterSlice'

/** Fills the store with the products to search by: all parents, and the children that fit parent and block. */
export function useProductCriteria() {
  const dispatch = useAppDispatch()
  // Without an answer nothing is offered, and nothing said.
  useLoad({
    key: ['parentProducts'],
    load: () => saleOpportunityApi.getViewMode({ level: 1 }).catch(() => []),
    store: products => dispatch(dataParentProduct(productOptions(products))),
  })
  const children = useLoad({
    key: ['childProducts'],
    load: () => {
      const { newParentProduct, customerTypeMerge } = store.getState().saleOpportunitySliceV2
      const query = { lvl1: newParentProduct, blockCode: customerTypeMerge }
      return saleOpportunityApi.getViewModeV2(query).catch(() => undefined)
    },
    store: products => {
      dispatch(dataChildProducts(productOptions(products ?? [])))
      if (products) dispatch(dataListStatus(products))
    },
  })
  return { reloadChildren: children.retryPress }
}
