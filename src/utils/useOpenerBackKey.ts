import { useRoute } from '@react-navigation/native'
import { useBackKey } from '#/platform/input/backKey'
import { useAppNavigation } from './navigation'
import { countAbove } from './stackRules'

/**
 * The back key for a screen and for those that it has opened above itself: `handler` gets their number. What a notice
 * has opened there is asked alone.
 */
export function useOpenerBackKey(handler: (opened: number) => boolean) {
  const { key } = useRoute()
  const navigation = useAppNavigation()
  useBackKey(() => {
    const opened = countAbove(navigation.getState().routes, key)
    return opened !== undefined && handler(opened)
  })
}
