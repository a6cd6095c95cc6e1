import { useBackKey } from '#/platform/input/backKey'
import { useAppNavigation } from './navigation'

/** Handles the back key while this screen is on top. `handler` returns true if it has handled the key. */
export function useScreenBackKey(handler: () => boolean) {
  const navigation = useAppNavigation()
  useBackKey(() => navigation.isFocused() && handler())
}
