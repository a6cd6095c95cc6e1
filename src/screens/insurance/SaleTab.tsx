/*
 * Offers the insurance screens as tiles, limited to those in the user's menu, which it reads from
 * the store. Each tile's `route` is both its React key and its navigation target, so the routes in
 * `tiles` must be unique.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { Tile } from '#/components/buttons/Tile'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'
import { BackControl } from './BackControl'

/** A tile is only shown if the user's menu contains `menuName`. The server sends the menu. */
const tiles = [
  { label: 'Bảo hiểm ung thư', menuName: 'Bảo hiểm ung thư', route: 'InsuranceSalesHub' },
  { label: 'Minh hoạ bảo hiểm', menuName: 'Minh họa PA bảo hiểm', route: 'InsuranceSalesHubV2' },
] as const

/** Screen with tiles that open the insurance pages. */
export function SaleTab() {
  const navigation = useAppNavigation()
  // Names must match exactly. The tile labelled "Minh hoạ bảo hiểm" appears only for an entry
  // named "Minh họa PA bảo hiểm", so a label can change freely but `menuName` can't. If no entry
  // matches, only the back control is left.
  const entries = useAppSelector(state => state.tabBarNavigatorSlice.SALE_SUPPORT)
  return (
    <AppView style={SharedFormStyles.container}>
      <BackControl />
      <AppView style={styles.tiles}>
        {tiles
          .filter(({ menuName }) => entries.some(({ name }) => name === menuName))
          .map(({ label, route }) => (
            <Tile
              image={AppImages.IC_TEVO}
              key={route}
              label={label}
              onPress={() => navigation.navigate(route)}
            />
          ))}
      </AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: spacing.normal },
})
