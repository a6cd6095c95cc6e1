import { useLoad } from '#/api/useLoad'
import { useAppDispatch, useGetState } from '#/store/hooks'
import { productOptions } from './options'
import { saleOpportunityApi } from './saleOpportunityApi'
import { dataChildProducts, dataListStatus, dataParentProduct } from './saleOpportunityFilterSlice'

/** Loads the options of the filters for products and statuses. */
export function useProductCriteria() {
  const dispatch = useAppDispatch()
  const getState = useGetState()
  // If this request fails, the filter offers no parent products, and no error is shown.
  useLoad({
    key: ['parentProducts'],
    load: () => saleOpportunityApi.getViewMode({ level: 1 }).catch(() => []),
    store: products => dispatch(dataParentProduct(productOptions(products))),
  })
  const children = useLoad({
    key: ['childProducts'],
    // Read the store directly, because the new selection has not been rendered yet.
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
