import type { NavigationState } from '@react-navigation/native'
import { outOfReach } from '#/platform/views/styles'
import { colors } from '#/theme/tokens'

type Place = { navigation: { getState: () => NavigationState }; route: { key: string } }

/** The ground of a tab's page. */
export function tabScene({ navigation, route }: Place) {
  const { index, routes } = navigation.getState()
  const isShown = routes[index]?.key === route.key
  return { backgroundColor: colors.clearBlue, ...(!isShown && outOfReach) }
}
