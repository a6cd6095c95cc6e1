import { useLoad } from '#/api/useLoad'
import { useAppDispatch, useGetState } from '#/store/hooks'
import { productOptions } from './options'
import { saleOpportunityApi } from './saleOpportunityApi'
import { dataChildProducts, dataListStatus, dataParentProduct } from './saleOpportunityFilterSlice'

/** Fills the store with the products to search by: all parents, and the children that fit parent and block. */
export function useProductCriteria() {
  const dispatch = useAppDispatch()
  const getState = useGetState()
  // Without an answer nothing is offered, and nothing said.
  useLoad({
    key: ['parentProducts'],
    load: () => saleOpportunityApi.getViewMode({ level: 1 }).catch(() => []),
    store: products => dispatch(dataParentProduct(productOptions(products))),
  })
  const children = useLoad({
    key: ['childProducts'],
    // By the choice that was stored a moment ago, before anything is drawn with it.
    load: () => {
      const { newParentProduct, customerTypeMerge } = getState().saleOpportunitySliceV2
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
