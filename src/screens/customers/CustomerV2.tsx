/*
 * Puts the search fields and the list on one screen and passes nothing between them:
 * CustomerSearch writes the criteria and a search flag into the store, where ListCustomer picks
 * them up. Opening the screen is logged once.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { logStandaloneUsage } from '#/store/usageLog'
import { spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { CustomerSearch } from './CustomerSearch'
import { ListCustomer } from './ListCustomer'

/** The customer tab: a search panel above the customer list. */
export function CustomerV2() {
  useEffectOnce(() => logStandaloneUsage('Customer', 'Khách hàng'))
  return (
    <AppView style={styles.screen}>
      <CustomerSearch />
      <ListCustomer />
    </AppView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: spacing.normal, marginHorizontal: 15, marginTop: 15 },
})
