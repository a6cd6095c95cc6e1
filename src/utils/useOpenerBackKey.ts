import { useRoute } from '@react-navigation/native'
import { useBackKey } from '#/platform/input/backKey'
import { useAppNavigation } from './navigation'
import { countAbove } from './stackRules'

/**
 * Handles the back key on this screen and on the screens opened from it. `opened` is the number of screens
 * above this one.
 */
export function useOpenerBackKey(handler: (opened: number) => boolean) {
  const { key } = useRoute()
  const navigation = useAppNavigation()
  useBackKey(() => {
    const opened = countAbove(navigation.getState().routes, key)
    return opened !== undefined && handler(opened)
  })
}
