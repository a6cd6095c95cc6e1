import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import type { CustomerKeys } from '#/company/data/customerDetailTypes'
import { setCacheServiceProduct, setProductGroupType } from '#/company/data/customerSlice'
import type { ProductGroupTypeDTO, ServiceProductGroupDTO } from '#/company/data/productTypes'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { SidewaysScroll } from '#/components/scrolling/HorizontalScroll'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { aesHelper } from '#/utils/aesHelper'
import { AppConstants } from '#/utils/constants'
import { ProductCard } from './ProductCard'
import { ServiceProductItem } from './ServiceProductItem'

/** Which of the bank's products the customer holds: a card for each group, and the contracts under them. */
export function ServicesTab({ customerCode }: CustomerKeys) {
  const { data, ...load } = useServicesProduct(customerCode)
  const { types = [], groups = [] } = data ?? {}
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
        // The others follow one by one: a group may hold hundreds of contracts.
        initialNumToRender={1}
        keyExtractor={(_, index) => String(index)}
        ListFooterComponent={
          <AppViewWithErrorAndLoading isNodata={groups.length === 0} styleNodata={styles.box} />
        }
        ListHeaderComponent={
          <SidewaysScroll contentContainerStyle={styles.cards} ground={colors.clearBlue}>
            {types.map((type, index) => (
              <ProductCard
                key={index}
                item={type}
                group={groups.find(({ groupName }) => groupName === type.groupName)}
              />
            ))}
          </SidewaysScroll>
        }
        maxToRenderPerBatch={1}
        renderItem={({ item }) => <ServiceProductItem group={item} />}
        style={styles.scroller}
        // Groups that scroll out of sight stay, and so stay folded.
        windowSize={1000}
      />
    </AppViewWithErrorAndLoading>
  )
}

/** The kinds of group that the bank offers to the customer's block, and the customer's own groups in their order. */
function useServicesProduct(customerCode: string) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.KH360)
  const blockCode = useAppSelector(state => state.customerSliceV2.customerType360)
  const heldTypes = useAppSelector(state => state.customerState.productGroupType[blockCode]) ?? []
  const held = useAppSelector(state => state.customerState.serviceProductCollection.listData[customerCode])
  const heldGroups = held?.[blockCode]
  return useLoad({
    key: ['servicesProduct', customerCode, blockCode],
    load: async () => {
      const types = heldTypes.length > 0 ? heldTypes : await customerApi.serviceProductType(blockCode)
      const code = aesHelper.encryptCustomerCode(customerCode)
      const groups = await customerApi.servicesProduct(code, rsId, blockCode)
      return { types, groups: sort(groups, types) }
    },
    cached: heldGroups && heldTypes.length > 0 ? { types: heldTypes, groups: heldGroups } : undefined,
    store: ({ types, groups }) => {
      dispatch(setProductGroupType({ blockCode, productGroupType: types }))
      dispatch(setCacheServiceProduct({ customerCode, blockCode, serviceProduct: groups }))
    },
  })
}

/** Groups of no known kind come first. */
function sort(groups: ServiceProductGroupDTO[], types: ProductGroupTypeDTO[]) {
  const rank = (group: ServiceProductGroupDTO) =>
    types.findIndex(({ groupCode }) => groupCode === group.groupCode)
  return [...groups].sort((a, b) => rank(a) - rank(b))
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  scroller: { borderRadius: radii.card },
  content: { gap: spacing.normal },
  cards: { gap: spacing.normal },
  box: { height: 450, borderRadius: radii.card, backgroundColor: colors.white },
})
