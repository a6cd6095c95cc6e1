/*
 * Stacks the search panel above the list and starts the screen's one-time work. The two children
 * get no props, so they don't exchange search criteria through this component.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { getValueE } from '#/session/evaluateSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { logUsage } from '#/store/usageLog'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { ListSaleOpportunityCustomer } from './ListSaleOpportunityCustomer'
import { OpportunitySearch } from './OpportunitySearch'

/** Screen with the search panel and the list of opportunities. */
export function SaleOpportunity() {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.SALE_OPPORTUNITY_APP)
  // Runs once per mount rather than after each render, so that one visit dispatches `getValueE`
  // and logs the usage a single time.
  useEffectOnce(() => {
    dispatch(getValueE(rsId))
    logUsage('Opportunity', 'Cơ hội bán')
  })
  return (
    <AppView style={styles.screen}>
      <OpportunitySearch />
      <ListSaleOpportunityCustomer />
    </AppView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: spacing.normal, marginHorizontal: 15, marginTop: 15 },
})
