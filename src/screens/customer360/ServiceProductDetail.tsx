/*
 * Shows one contract as a grid of key and value pairs in a dialog. The contract number and group
 * code come from the route, the customer code from the store. The three together make up the
 * request, and the answer is cached per customer and contract.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import { setCacheServiceProductDetail } from '#/company/data/customerSlice'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { displayData } from '#/utils/empty'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'

/** Dialog with the details of one of the customer's contracts. */
export function ServiceProductDetail() {
  const { goBack } = useAppNavigation()
  const { contractNumber, groupCode } = useRoute<RouteProp<RootRoutes, 'ServiceProductDetail'>>().params
  const dispatch = useAppDispatch()
  // Keep the customer code from the first render. The code in the store changes if a notification opens
  // another customer's screen on top of this dialog.
  const [customerCode] = useState(useAppSelector(state => state.customerState.customerCode))
  // Undefined until a first contract of this customer has been stored, hence the `?.` on the next
  // lookup.
  const contracts = useAppSelector(
    state => state.customerState.productDetailCollection.listData[customerCode],
  )
  const cachedDetail = contracts?.[contractNumber]
  // A cached detail counts only if it has at least one pair. One with an empty `data` list is
  // passed as undefined, so it isn't taken for a finished load.
  const { data, ...load } = useLoad({
    key: ['serviceProductDetail', customerCode, contractNumber],
    // The route's `groupCode` is sent under the name `type`.
    load: () => customerApi.serviceProductDetail({ customerCode, contractNumber, type: groupCode }),
    cached: cachedDetail?.data.length ? cachedDetail : undefined,
    store: detail => dispatch(setCacheServiceProductDetail({ customerCode, contractNumber, detail })),
  })
  // Empty until the data arrive, and the title is '' for the same time.
  const pairs = data?.data ?? []
  return (
    <DialogCard title={data?.name ?? ''} onClose={goBack} style={styles.card}>
      <AppViewWithErrorAndLoading
        {...load}
        isNodata={pairs.length === 0}
        style={styles.grid}
        styleLoading={styles.box}
        styleError={styles.box}
        styleNodata={styles.box}
      >
        {pairs.map(({ key, value }, index) => (
          <AppView key={index} style={styles.pair}>
            <AppText boldOrLight="bold">{displayData(key)}</AppText>
            <AppText>{displayData(value)}</AppText>
          </AppView>
        ))}
      </AppViewWithErrorAndLoading>
    </DialogCard>
  )
}

/**
 * With pairs 200 wide in a card of 900, a row holds four at most, and further pairs wrap.
 */
const styles = StyleSheet.create({
  card: { width: 900 },
  box: { height: 250 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.normal },
  pair: { width: 200, paddingRight: spacing.sm },
})
