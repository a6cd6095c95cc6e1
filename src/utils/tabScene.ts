import type { NavigationState } from '@react-navigation/native'
import { inertStyle } from '#/platform/views/styles'
import { colors } from '#/theme/tokens'

type Place = { navigation: { getState: () => NavigationState }; route: { key: string } }

/** Returns the style of a tab's content. While the tab is hidden, its content can't be tapped. */
export function tabScene({ navigation, route }: Place) {
  const { index, routes } = navigation.getState()
  const isShown = routes[index]?.key === route.key
  return { backgroundColor: colors.clearBlue, ...(!isShown && inertStyle) }
}
