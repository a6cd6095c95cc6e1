import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { logApart } from '#/store/usageLog'
import { spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { CustomerSearch } from './CustomerSearch'
import { ListCustomer } from './ListCustomer'

/** The tab of the customers. */
export function CustomerV2() {
  useEffectOnce(() => logApart('Customer', 'Khách hàng'))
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
