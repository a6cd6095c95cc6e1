/*
 * Shows a customer's products as a strip of boxes above a list of contract tables, all in one
 * scrolling list. `useServicesProduct` supplies both the group types and the customer's groups,
 * from the store if it has both and otherwise by request. The strip has a box for each type, even
 * one in which the customer has nothing, while the list has only the groups that the customer's
 * answer contains.
 */
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import type { CustomerKeys } from '#/company/data/customerDetailTypes'
import { setCacheServiceProduct, setProductGroupType } from '#/company/data/customerSlice'
import type { ProductGroupTypeDTO, ServiceProductGroupDTO } from '#/company/data/productTypes'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { aesHelper } from '#/utils/aesHelper'
import { AppConstants } from '#/utils/constants'
import { ProductCard } from './ProductCard'
import { ServiceProductItem } from './ServiceProductItem'

/** Tab with the customer's products: one box per product group at the top, and the contracts below. */
export function ServicesTab({ customerCode }: CustomerKeys) {
  const { data, ...load } = useServicesProduct(customerCode)
  // A box finds its group by `groupName`, whereas `sortByType` matches by `groupCode`. A type
  // without a match passes undefined, and its box is shown as unused.
  const { types = [], groups = [] } = data ?? {}
  // The outer wrapper handles loading and errors. The "no data" state sits in the list's footer
  // instead, so the boxes stay visible when there are no groups.
  return (
    <AppViewWithErrorAndLoading
      {...load}
      style={styles.tab}
      styleLoading={styles.box}
      styleError={styles.box}
    >
      <AppFlatList
        contentContainerStyle={styles.content}
        data={groups}
        // A group may hold hundreds of contracts, so render only one group at first.
        initialNumToRender={1}
        keyExtractor={(_, index) => String(index)}
        ListFooterComponent={
          <AppViewWithErrorAndLoading isNodata={groups.length === 0} styleNodata={styles.box} />
        }
        ListHeaderComponent={
          <HorizontalScroll contentContainerStyle={styles.cards} backgroundColor={colors.clearBlue}>
            {types.map((type, index) => (
              <ProductCard
                key={index}
                item={type}
                group={groups.find(({ groupName }) => groupName === type.groupName)}
              />
            ))}
          </HorizontalScroll>
        }
        maxToRenderPerBatch={1}
        renderItem={({ item }) => <ServiceProductItem group={item} />}
        style={styles.scroller}
        // Keep groups mounted when they scroll out of view. Otherwise collapsed groups would expand again.
        windowSize={1000}
      />
    </AppViewWithErrorAndLoading>
  )
}

/** Loads the product groups, and the customer's contracts in each group. */
function useServicesProduct(customerCode: string) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.KH360)
  const blockCode = useAppSelector(state => state.customerSliceV2.customerType360)
  // Types belong to a block, not to a customer, so they are reused when another customer of the
  // same block is opened.
  const cachedTypes = useAppSelector(state => state.customerState.productGroupType[blockCode]) ?? []
  const cachedByBlock = useAppSelector(
    state => state.customerState.serviceProductCollection.listData[customerCode],
  )
  // Groups are cached by customer and then by block, so a change of block doesn't show the groups
  // of the former one.
  const cachedGroups = cachedByBlock?.[blockCode]
  // `cached` is set only when both parts are there. An empty list of types counts as not loaded.
  return useLoad({
    key: ['servicesProduct', customerCode, blockCode],
    // Types that are already in the store save the first request. Both answers are needed before
    // the result can be built, because the order of the groups depends on the types. If either
    // request fails, neither is stored.
    load: async () => {
      const types = cachedTypes.length > 0 ? cachedTypes : await customerApi.serviceProductType(blockCode)
      const code = aesHelper.encryptCustomerCode(customerCode)
      const groups = await customerApi.servicesProduct(code, rsId, blockCode)
      return { types, groups: sortByType(groups, types) }
    },
    cached: cachedGroups && cachedTypes.length > 0 ? { types: cachedTypes, groups: cachedGroups } : undefined,
    // The groups are stored already sorted, so the cached value can be used as it is.
    store: ({ types, groups }) => {
      dispatch(setProductGroupType({ blockCode, productGroupType: types }))
      dispatch(setCacheServiceProduct({ customerCode, blockCode, serviceProduct: groups }))
    },
  })
}

/** Sorts the customer's product groups in the order of `types`. Groups that aren't in `types` come first. */
function sortByType(groups: ServiceProductGroupDTO[], types: ProductGroupTypeDTO[]) {
  // The rank is the position in `types`, or -1 if the code isn't there. With types HDV, THE, BL,
  // the groups BL, X, HDV rank 2, -1, 0 and come out as X, HDV, BL.
  const rank = (group: ServiceProductGroupDTO) =>
    types.findIndex(({ groupCode }) => groupCode === group.groupCode)
  // `sort` changes its array in place, so it works on a copy. Groups of equal rank keep their
  // order.
  return [...groups].sort((a, b) => rank(a) - rank(b))
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  scroller: { borderRadius: radii.card },
  content: { gap: spacing.normal },
  cards: { gap: spacing.normal },
  box: { height: 450, borderRadius: radii.card, backgroundColor: colors.white },
})
