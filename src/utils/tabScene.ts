import type { NavigationState } from '@react-navigation/native'
import { colors } from '#/theme/tokens'

type Place = { navigation: { getState: () => NavigationState }; route: { key: string } }

/** The ground of a tab's page. In the browser, `visibility` keeps the keyboard out of the pages behind the shown one. */
export function tabScene({ navigation, route }: Place) {
  const { index, routes } = navigation.getState()
  const isShown = routes[index]?.key === route.key
  return { backgroundColor: colors.clearBlue, ...(!isShown && { visibility: 'hidden' }) }
}
